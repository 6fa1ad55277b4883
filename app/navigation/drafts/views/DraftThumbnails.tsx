import { StyleSheet, View } from 'react-native';
import type { LocalPictureOrderPicture } from '@/pictureOrders/localOrders/types';
import { PhotoItem } from '@/pictureOrders/views/PhotoItem';
import { twoPrints } from '../chosenPhotos';

const WIDTH = 120;

interface DraftThumbnailsProps {
  photos: LocalPictureOrderPicture[];
  orderId: string;
}

export function DraftThumbnails({ photos, orderId }: DraftThumbnailsProps) {
  const [front, back] = twoPrints(photos);
  return (
    <View style={styles.column}>
      {back && <PhotoItem slot={back} orderId={orderId} width={WIDTH} style={styles.back} />}
      {front && <PhotoItem slot={front} orderId={orderId} width={WIDTH} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The print behind stands out on the left.
  column: { width: WIDTH, marginLeft: 24, justifyContent: 'center' },
  back: { position: 'absolute', left: -16, top: -4, transform: [{ rotate: '-8deg' }] },
});
