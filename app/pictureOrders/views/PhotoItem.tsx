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
  style?: StyleProp<ViewStyle>;
}

/** The photo of a slot as it is printed, in proportion to the width that it is given. */
export const PhotoItem = memo(({ slot, orderId, accessibilityLabel, onPress, style }: PhotoItemProps) => {
  const [width, setWidth] = useState(0);
  const picture = useSlotPicture(slot, orderId);
  const { ContainerStyle, ImageStyle } = getPhotoStyle(!picture.isPortrait, slot.templateId, false, width);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={style}>
      {width > 0 && (
        <Pressable
          accessibilityRole={onPress && 'button'}
          accessibilityLabel={accessibilityLabel}
          disabled={!onPress}
          onPress={onPress}
        >
          <View style={[ContainerStyle, { backgroundColor: 'white' }]}>
            <SlotPhoto picture={picture} style={ImageStyle as ViewStyle} />
          </View>
        </Pressable>
      )}
    </View>
  );
});
