import { failureToast } from '@/components/toasts/failures';
import { trackEvent } from '@/core/analytics/tracker';
import { delay } from '@/core/device/delay';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { showGeneralError } from '@/core/generalError';
import { store } from '@/core/store';
import { getMonthLabelForDate } from '@/core/texts/monthNames';
import { clearUploadedBytesTotal } from '@/media/uploader/slice';
import { toggleDraftScreen } from '@/navigation/drafts/slice';
import { go, isOpen } from '@/navigation/go';
import { MONTH_PRODUCTS } from '@/shop/shop/skuGroups';
import { deleteLocalOrder, selectLocalPictureOrder } from './localOrders/slice';
import type { OrderInWork } from './OrderContext';
import {
  convertPictureOrderToPhotoBook,
  getPictureOrderFromFirebase,
  handleSKUChangeAndPictureMigration,
} from './pictureorders/operations';
import { uploadChosenPhotos } from './upload/showUpload';
import { tellUploadFailure } from './upload/tellUploadFailure';

interface Opening {
  pictureOrderId: string;
  /** Of the `OrderContext`. */
  setOrder?: (order?: OrderInWork) => void;
}

const findOrder = (orderId: string) => selectLocalPictureOrder(store.getState(), orderId) || undefined;

/** Shows the slots of an order, for the member to fill. This device must have its copy of the order. */
export function navigateToPictureOrder({ pictureOrderId, setOrder }: Opening): void {
  triggerHapticFeedback();
  store.dispatch(clearUploadedBytesTotal());
  const order = findOrder(pictureOrderId);
  if (!order) {
    showGeneralError();
    return;
  }
  setOrder?.(order);
  const title = getMonthLabelForDate(new Date(order.createdAt));
  go('PictureOrderTemplateSelection', { title, orderId: pictureOrderId });
}

/** Where a set is to be found that has become one. */
export function showPhotoBooks(): void {
  store.dispatch(toggleDraftScreen({ selectionIndex: 0 }));
  go('PhotoBooksHome');
}

/** Gives the order up for a photo book, which begins with the photos that were chosen. */
export async function turnIntoPhotoBook(pictureOrderId: string, sku: string): Promise<void> {
  trackEvent('photo_book_product_chosen', { orderId: pictureOrderId, sku });
  try {
    // After a lost answer it has become a book already: asked again, the service names the same one.
    const order = await store.dispatch(getPictureOrderFromFirebase(pictureOrderId));
    if (order?.status !== 'rejected') await uploadChosenPhotos(pictureOrderId);
    await convertPictureOrderToPhotoBook({ pictureOrderId });
    store.dispatch(deleteLocalOrder(pictureOrderId));
    showPhotoBooks();
  } catch (error) {
    tellUploadFailure(error);
  }
}

/** Long enough for another set to be seen before the order covers it. */
const AFTER_CHOICE = 1000;

/** Lets the member choose a photo set, or a photo book instead, and then shows the order. */
export function displayPhotoSetSelection({
  products = MONTH_PRODUCTS,
  ...opening
}: Opening & { products?: string[] }): void {
  const { pictureOrderId, setOrder } = opening;
  const order = findOrder(pictureOrderId);
  setOrder?.(order);

  async function choose({ type, key: sku }: { type: string; key: string }): Promise<void> {
    if (type === 'album') {
      await turnIntoPhotoBook(pictureOrderId, sku);
    } else if (type === 'pictures') {
      await store.dispatch(handleSKUChangeAndPictureMigration(pictureOrderId, sku));
      if (sku !== order?.metadata?.sku) await delay(AFTER_CHOICE);
      // Whoever has closed the choice meanwhile stays where they are.
      if (!isOpen('SelectProductCarousel_Modal')) return;
      trackEvent('select_open_order', { orderId: pictureOrderId, sku });
      navigateToPictureOrder(opening);
    }
  }

  go('SelectProductCarousel_Modal', {
    currentTemplateSelection: order?.metadata?.sku ?? '',
    openingFrom: 'home-page',
    products,
    pictureOrderId,
    onSelectCallback: (product) =>
      choose(product).catch((error) => {
        failureToast(error);
      }),
  });
}

/** Shows an order that was sent. */
export function navigateToPictureOrderPreview({
  pictureOrderId,
  draftItemId,
}: {
  pictureOrderId: string;
  draftItemId?: string;
}): void {
  const pictureorder = findOrder(pictureOrderId);
  go('PictureOrderPreview', {
    createdAt: pictureorder?.createdAt,
    isPreview: true,
    pictureorder,
    pictureOrderId,
    draftItemId,
  });
}
