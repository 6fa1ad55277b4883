import { StyleSheet, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { dayOnDevice, formatDate } from '@/core/dates/dateTexts';
import { DraftState, DraftStatus } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import { inTitleCase } from '@/core/texts/inTitleCase';
import { getMonthLabelForDate } from '@/core/texts/monthNames';
import { translate, translateOr } from '@/core/texts/translate';
import { selectLocalPictureOrder } from '@/pictureOrders/localOrders/slice';
import { productSelector } from '@/shop/shop/selectors';
import { chosenPhotos } from '../chosenPhotos';
import type { DraftItem } from '../types';
import { BlankPrints } from './BlankPrints';
import { DraftText } from './DraftText';
import { DraftTexts } from './DraftTexts';
import { DraftThumbnails } from './DraftThumbnails';
import { useSentPhotos } from './useSentPhotos';

const text = (key: string, values?: Record<string, unknown>) =>
  translate(`app_screens:Drafts.DraftItem.${key}`, values);

/** The set of a month is called after it, one of the shop after its product. */
function useTitle({ subscriptionId, createdAt, sku = '' }: DraftItem): string {
  const product = useAppSelector((state) => productSelector(state, sku));
  if (!subscriptionId) {
    return translateOr(product?.title ?? text('PhotoSet.label'), `products:${sku}.title`);
  }
  const month = new Date(createdAt);
  return `${getMonthLabelForDate(month)} ${month.getFullYear()}`;
}

function OrderStatus({ draftItem: { status, updatedAt } }: { draftItem: DraftItem }) {
  const date = dayOnDevice(updatedAt);
  const words = translateOr('', `app_screens:Drafts.DraftItem.status.${status}`, { date });
  if (!words) return null;
  return (
    <>
      <View style={styles.status}>
        {status === DraftStatus.HANDED_TO_SHIPPING && <BitmapIcon icon="shipped" iconStyle={styles.icon} />}
        <DraftText type="label">{words}</DraftText>
      </View>
      {status === DraftStatus.CLOSED && updatedAt && (
        <DraftText type="label">{text('updated', { date: formatDate(updatedAt, 'MMM DD, YYYY') })}</DraftText>
      )}
    </>
  );
}

/** A set of prints: how many photos it has so far, or where it is since it was sent. */
export function PictureOrderDraftCard({ draftItem }: { draftItem: DraftItem }) {
  const { editorId, state, subscriptionId } = draftItem;
  const title = useTitle(draftItem);
  const isSent = state === DraftState.ARCHIVED;
  const order = useAppSelector((root) => selectLocalPictureOrder(root, editorId));
  // Another device may have changed the set before it was sent.
  const isKnown = order && (!isSent || order.status === 'fulfilled');
  const chosen = isKnown ? chosenPhotos(order) : [];
  const sent = useSentPhotos(isSent && chosen.length === 0 ? editorId : undefined);
  const photos = chosen.length > 0 ? chosen : sent;
  const start = subscriptionId ? 'Product.chooseYourProduct' : 'PhotoSet.startChoosingNow';
  return (
    <>
      <DraftTexts
        draftItem={draftItem}
        title={inTitleCase(title)}
        tags={subscriptionId ? ['picture_order', 'subscription'] : ['picture_order']}
      >
        {isSent ? (
          <OrderStatus draftItem={draftItem} />
        ) : (
          <DraftText type="label" numberOfLines={2} adjustsFontSizeToFit>
            {text(chosen.length > 0 ? 'PhotoSet.continue' : start, {
              selected: chosen.length,
              count: chosen.length,
            })}
          </DraftText>
        )}
      </DraftTexts>
      {photos.length > 0 && <DraftThumbnails photos={photos} orderId={editorId} />}
      {photos.length === 0 && !isSent && <BlankPrints style={styles.blank} />}
    </>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 12, height: 12 },
  blank: { width: 100, height: 100, marginRight: 10 },
});
