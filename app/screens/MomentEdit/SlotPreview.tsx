import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Late } from '@/components/Late';
import { Spinner } from '@/components/Spinner';
import { translate } from '@/core/texts/translate';
import type { LocalPictureOrderPicture } from '@/pictureOrders/localOrders/types';
import { PhotoItem } from '@/pictureOrders/views/PhotoItem';

interface SlotPreviewProps {
  slot: LocalPictureOrderPicture;
  orderId: string;
  isBusy: boolean;
  onPress: () => void;
}

/** The longest side of a print, as a share of the width that it is drawn in. */
const LONGEST = 0.9;
const MARGINS = 32;

/** The print, as large as the room allows. */
export function SlotPreview({ slot, orderId, isBusy, onPress }: SlotPreviewProps) {
  const [width, setWidth] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setWidth(Math.min(layout.width, (layout.height - MARGINS) / LONGEST))
      }
      style={styles.room}
    >
      <PhotoItem
        slot={slot}
        orderId={orderId}
        accessibilityLabel={translate(`app_common:template-${slot.templateId}`)}
        onPress={onPress}
        width={width}
        style={slot.templateId === 'collage' && styles.pieceOfCollage}
      />
      {isBusy && (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <Late>
            <Spinner size="large" color="white" />
          </Late>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  pieceOfCollage: { borderWidth: 4, borderColor: 'white', backgroundColor: 'grey' },
  veil: { alignItems: 'center', justifyContent: 'center' },
});
