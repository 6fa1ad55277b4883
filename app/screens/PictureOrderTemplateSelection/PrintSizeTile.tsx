import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableHaptic } from '@/components/PressableHaptic';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { photoTemplateSelector } from '@/photoBooks/layouts/slice';
import type { TemplateElement } from '@/photoBooks/layouts/types';
import type { SlotWithId } from '@/pictureOrders/localOrders/groupSlots';
import { SlotPhoto } from '@/pictureOrders/views/SlotPhoto';
import { useSlotPicture } from '@/pictureOrders/views/useSlotPicture';

export type OnSlotPress = (slot: SlotWithId) => void;

interface PrintSizeTileProps {
  /** One slot; of a strip all that are on it. */
  slots: SlotWithId[];
  /** For screen readers: the place of the first slot among those of its size. */
  place: number;
  /** How many units of the print's layout make a point. */
  scale: number;
  orderId: string;
  onPress: OnSlotPress;
}

/** In points: a finger must be able to tell the photos. */
const NARROWEST = 130;

const sides = ({ width, height }: { width: number; height: number }, isPortrait: boolean) =>
  isPortrait ? { width: height, height: width } : { width, height };

/** A print in its size beside the others. */
export function PrintSizeTile({ slots, place, scale, orderId, onPress }: PrintSizeTileProps) {
  const [first] = slots as [SlotWithId];
  const isStrip = first.templateId === 'strip';
  const layout = useAppSelector((state) => photoTemplateSelector(state, first.templateId))?.['pdf-square'];
  const isPortrait = useSlotPicture(first, orderId).isPortrait && !isStrip;
  if (!layout) return null;
  const isNarrow = sides(layout, isPortrait).width / scale < NARROWEST;
  const unit = isNarrow ? NARROWEST / layout.width : 1 / scale;
  const { width, height } = sides(layout, isPortrait);
  return (
    <View style={[styles.print, { width: width * unit, height: height * unit }]}>
      {layout.elements.map(({ id, position }, index) => {
        const slot = isStrip ? slots[index] : first;
        return (
          slot && (
            <PhotoArea
              key={id}
              slot={slot}
              place={place + index}
              position={position}
              isPortrait={isPortrait}
              unit={unit}
              orderId={orderId}
              onPress={onPress}
            />
          )
        );
      })}
    </View>
  );
}

interface PhotoAreaProps extends Pick<PrintSizeTileProps, 'place' | 'orderId' | 'onPress'> {
  slot: SlotWithId;
  position: TemplateElement['position'];
  isPortrait: boolean;
  unit: number;
}

const PhotoArea = memo(({ slot, place, position, isPortrait, unit, orderId, onPress }: PhotoAreaProps) => {
  const picture = useSlotPicture(slot, orderId);
  const { width, height } = sides(position, isPortrait);
  const box = {
    top: position.top * unit,
    left: position.left * unit,
    width: width * unit,
    height: height * unit,
  };
  const format = translate(`app_common:template-${slot.templateId}`);
  const action = translate('app_stories:PhotoPlaceholder.addPhoto.label');
  return (
    <PressableHaptic
      accessibilityRole="button"
      accessibilityLabel={`${format} ${place}${picture.state === 'empty' ? `, ${action}` : ''}`}
      onPress={() => onPress(slot)}
      style={[styles.area, box]}
    >
      <SlotPhoto picture={picture} style={styles.photo} />
    </PressableHaptic>
  );
});

const styles = StyleSheet.create({
  print: {
    alignSelf: 'center',
    marginTop: 10,
    marginBottom: 30,
    backgroundColor: 'white',
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.25), 0 6px 16px rgba(0, 0, 0, 0.14)',
  },
  area: { position: 'absolute' },
  photo: { width: '100%', height: '100%' },
});
