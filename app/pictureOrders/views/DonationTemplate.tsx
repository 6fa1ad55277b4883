import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getPhotoStyle } from '@/media/printFormats/photoStyle';
import type { SlotWithId } from '../localOrders/groupSlots';
import { PhotoItem } from './PhotoItem';

/** A square print is drawn in this share of the width that it is given. */
const SQUARE = 0.6;

interface DonationTemplateProps {
  orderId: string;
  /** The collage of the order, of this device or as the server has it. */
  slots: SlotWithId[];
  message: string;
  templatePressHandler?: (templateId: string, pictureOrderPictureId: string) => void;
}

/** Photos side by side on one print, with a message below them. */
export function DonationTemplate({ orderId, slots, message, templatePressHandler }: DonationTemplateProps) {
  const { width } = useWindowDimensions();
  const { ContainerStyle } = getPhotoStyle(true, 'collage_xl', false, width);
  const side = Math.min(Number(ContainerStyle.width) / slots.length, Number(ContainerStyle.height) * 0.67);
  return (
    <View style={[ContainerStyle, styles.print]}>
      <View style={styles.photos}>
        {slots.map((slot, index) => (
          <PhotoItem
            key={slot.pictureOrderPictureId}
            slot={slot}
            orderId={orderId}
            width={(side * 0.9) / SQUARE}
            accessibilityLabel={String(index + 1)}
            onPress={
              templatePressHandler &&
              (() => templatePressHandler(slot.templateId, slot.pictureOrderPictureId))
            }
          />
        ))}
      </View>
      <PrimaryText numberOfLines={2} adjustsFontSizeToFit fill="#333333" style={styles.message}>
        {message}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  print: { justifyContent: 'space-between', backgroundColor: 'white' },
  photos: {
    width: '100%',
    height: '67%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  message: { maxHeight: '33%', padding: 12, textAlign: 'center' },
});
