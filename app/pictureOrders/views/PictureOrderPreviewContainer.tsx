import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';
import { printFormats } from '@/media/printFormats/dimensions';
import { createTemplatesForPreview } from '@/media/printFormats/groupByFormat';
import type { PictureOrder } from '../pictureorders/types';
import { PhotoItem } from './PhotoItem';
import { PhotoStripBottom } from './PhotoStripBottom';

/** In points: a browser's window is no phone. */
const WIDEST = 420;

/** The prints of an order as the server has them. */
export function PictureOrderPreviewContainer({ remotePictureOrder }: { remotePictureOrder?: PictureOrder }) {
  const width = Math.min(useWindowDimensions().width, WIDEST);
  if (!remotePictureOrder) return <Spinner size="large" style={styles.spinner} />;
  const { orderId, pictures = {} } = remotePictureOrder;
  const groups = createTemplatesForPreview(pictures);
  return (
    <View style={styles.prints}>
      {printFormats.map(
        (format) =>
          groups[format] && (
            <View key={format}>
              <PrimaryText type="title" accessibilityRole="header" fill="white" style={styles.title}>
                {translate(`app_common:template-${format}-photos`)}
              </PrimaryText>
              <PrimaryText type="text" fill="rgba(255, 255, 255, 0.8)" style={styles.size}>
                {translate(`app_common:template-size-${format}`)}
              </PrimaryText>
              {groups[format].map((slot) => (
                <PhotoItem key={slot.pictureOrderPictureId} slot={slot} orderId={orderId} width={width} />
              ))}
              {format === 'strip' && <PhotoStripBottom width={Math.round(width / 2)} />}
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: { flex: 1, alignSelf: 'center' },
  prints: { width: '100%', gap: 32, paddingTop: 16, paddingBottom: 32, backgroundColor: 'black' },
  title: { marginTop: 16, marginBottom: 4, textAlign: 'center' },
  size: { marginBottom: 24, textAlign: 'center' },
});
