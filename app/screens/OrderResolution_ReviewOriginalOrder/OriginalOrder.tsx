import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { Spinner } from '@/components/Spinner';
import { useLoading } from '@/core/appContext/useLoading';
import { useAppSelector } from '@/core/store/hooks';
import { PhotoBookPageList } from '@/photoBooks/pageList/PhotoBookPageList';
import { selectPhotoBookById, selectPhotoBookPagesByPhotoBook } from '@/photoBooks/photoBooks/selectors';
import { refreshPhotoBook } from '@/photoBooks/sync/road';
import { PictureOrderPreviewContainer } from '@/pictureOrders/views/PictureOrderPreviewContainer';
import { cloudFiles } from '@/platform/cloudFiles';
import { OrderByEmail } from '@/support/orderIssues/OrderByEmail';
import type { SupportOrder } from '@/support/orderIssues/types';
import { useOriginalOrder } from '@/support/orderIssues/useOriginalOrder';

interface OriginalOrderProps {
  order: SupportOrder;
}

/** What the service has received for an order. */
export function OriginalOrder({ order }: OriginalOrderProps) {
  if (order.type === 'pictures') return <Prints order={order} />;
  const { link, storyBookId } = order.metadata;
  if (order.type === 'album' && storyBookId) return <Book order={order} photoBookId={storyBookId} />;
  return order.type === 'coupon' && link ? <GiftCard order={order} link={link} /> : null;
}

function NotLoaded(props: { orderId: string; onRetry: () => void }) {
  return (
    <View style={styles.notLoaded}>
      <OrderByEmail {...props} />
    </View>
  );
}

function Prints({ order: { orderId, metadata } }: OriginalOrderProps) {
  const { order, phase, load } = useOriginalOrder(metadata.printId ?? '', orderId);
  if (order) return <PictureOrderPreviewContainer remotePictureOrder={order} />;
  return phase === 'failed' ? <NotLoaded orderId={orderId} onRetry={load} /> : <Spinner size="large" />;
}

function Book({ order: { orderId }, photoBookId }: OriginalOrderProps & { photoBookId: string }) {
  const book = useAppSelector((state) => selectPhotoBookById(state, photoBookId));
  const pages = useAppSelector((state) => selectPhotoBookPagesByPhotoBook(state, book));
  const { phase, load } = useLoading(() => refreshPhotoBook(photoBookId));
  // The list of books names a book without its spreads: the cover alone is not what was received.
  const isWhole = book && (phase === 'loaded' || pages.length === book.order.length);
  if (isWhole) return <PhotoBookPageList isPreview photoBook={book} />;
  return phase === 'loading' ? <Spinner size="large" /> : <NotLoaded orderId={orderId} onRetry={load} />;
}

function GiftCard({ order: { orderId }, link }: OriginalOrderProps & { link: string }) {
  const [uri, setUri] = useState<string>();
  const { phase, load } = useLoading(async () => setUri(await cloudFiles.ref(link).downloadUrl()));
  if (uri) return <CompatImage source={{ uri }} resizeMode="contain" style={styles.card} />;
  return phase === 'failed' ? <NotLoaded orderId={orderId} onRetry={load} /> : <Spinner size="large" />;
}

const styles = StyleSheet.create({
  notLoaded: { paddingHorizontal: 20 },
  card: {
    height: 400,
    marginHorizontal: 16,
    backgroundColor: 'transparent',
    // Of the card itself: it does not fill its box.
    filter: 'drop-shadow(0 2px 8px rgba(0, 0, 0, 0.3))',
  },
});
