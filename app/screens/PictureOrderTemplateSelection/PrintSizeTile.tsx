import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableHaptic } from '@/components/PressableHaptic';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { photoTemplateSelector } from '@/photoBooks/layouts/slice';
import type { TemplateLayout } from '@/photoBooks/layouts/types';
import { PlacesOnPage } from '@/photoBooks/views/PlacesOnPage';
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

const turned = <Sized extends { width: number; height: number }>(sized: Sized): Sized => ({
  ...sized,
  width: sized.height,
  height: sized.width,
});

const upright = (layout: TemplateLayout): TemplateLayout => ({
  ...turned(layout),
  elements: layout.elements.map((element) => ({ ...element, position: turned(element.position) })),
});

/** A print in its size beside the others. */
export function PrintSizeTile({ slots, place, scale, orderId, onPress }: PrintSizeTileProps) {
  const [first] = slots as [SlotWithId];
  const isStrip = first.templateId === 'strip';
  const lying = useAppSelector((state) => photoTemplateSelector(state, first.templateId))?.['pdf-square'];
  const isPortrait = useSlotPicture(first, orderId).isPortrait && !isStrip;
  if (!lying) return null;
  const layout = isPortrait ? upright(lying) : lying;
  const unit = layout.width / scale < NARROWEST ? NARROWEST / lying.width : 1 / scale;
  const view = { width: layout.width * unit, height: layout.height * unit, pages: 1 as const };
  return (
    <View style={[styles.print, { width: view.width, height: view.height }]}>
      <PlacesOnPage layout={layout} view={view} elements={layout.elements}>
        {(_, __, index) => {
          const slot = isStrip ? slots[index] : first;
          return slot && <PhotoArea slot={slot} place={place + index} orderId={orderId} onPress={onPress} />;
        }}
      </PlacesOnPage>
    </View>
  );
}

interface PhotoAreaProps extends Pick<PrintSizeTileProps, 'place' | 'orderId' | 'onPress'> {
  slot: SlotWithId;
}

const PhotoArea = memo(({ slot, place, orderId, onPress }: PhotoAreaProps) => {
  const picture = useSlotPicture(slot, orderId);
  const format = translate(`app_common:template-${slot.templateId}`);
  const action = translate('app_stories:PhotoPlaceholder.addPhoto.label');
  return (
    <PressableHaptic
      accessibilityRole="button"
      accessibilityLabel={`${format} ${place}${picture.state === 'empty' ? `, ${action}` : ''}`}
      onPress={() => onPress(slot)}
      style={styles.photo}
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
  photo: { width: '100%', height: '100%' },
});
