import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { getPhotoStyle } from '@/media/printFormats/photoStyle';
import type { LocalPictureOrderPicture } from '../localOrders/types';
import { SlotPhoto } from './SlotPhoto';
import { useSlotPicture } from './useSlotPicture';

interface PhotoItemProps {
  /** Of this device's order or of the server's. */
  slot: LocalPictureOrderPicture;
  orderId: string;
  accessibilityLabel?: string;
  onPress?: () => void;
  /** Where it is known: measuring many of them makes a list slow. */
  width?: number;
  style?: StyleProp<ViewStyle>;
}

/** The photo of a slot as it is printed, in proportion to the width that it is given. */
export const PhotoItem = memo(
  ({ slot, orderId, accessibilityLabel, onPress, width: known, style }: PhotoItemProps) => {
    const [measured, setMeasured] = useState(0);
    const width = known ?? measured;
    const picture = useSlotPicture(slot, orderId);
    const { ContainerStyle, ImageStyle } = getPhotoStyle(!picture.isPortrait, slot.templateId, false, width);
    const print = (
      <View style={[ContainerStyle, { backgroundColor: 'white' }]}>
        <SlotPhoto picture={picture} style={ImageStyle as ViewStyle} />
      </View>
    );
    return (
      <View
        onLayout={known ? undefined : ({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
        style={style}
      >
        {width > 0 && onPress && (
          <Pressable accessibilityRole="button" accessibilityLabel={accessibilityLabel} onPress={onPress}>
            {print}
          </Pressable>
        )}
        {width > 0 && !onPress && print}
      </View>
    );
  },
);
