import { failureToast } from '@/components/toasts/failures';
import { store } from '@/core/store';
import { sharedImagesSelector } from '@/media/sharedImages/slice';
import { createLocalPicturesAndInitOrder } from '@/pictureOrders/localOrders/operations';
import type { LocalOrder } from '@/pictureOrders/localOrders/types';
import { updateLocalPhotoPaths } from '@/pictureOrders/photoFiles';
import { handleNativeMomentSelectorForPictureOrderPromise } from '@/pictureOrders/selectOrderPhotos';
import { googleSignIn } from '@/platform/googleSignIn';
import { includesScreenshots } from '@/support/screenshots';

async function letChoose({ orderId, createdAt, pictures }: LocalOrder): Promise<boolean> {
  const [includeScreenshots, google] = await Promise.all([
    includesScreenshots(),
    googleSignIn.tokens().catch(() => undefined),
  ]);
  const { photos } = await handleNativeMomentSelectorForPictureOrderPromise({
    order: { orderId, createdAt },
    pictures: Object.keys(pictures),
    localPictures: [],
    inboxSharedPhotos: sharedImagesSelector(store.getState()),
    googleAccessToken: google?.accessToken,
    includeScreenshots,
  });
  const kept = await updateLocalPhotoPaths(photos, orderId);
  if (kept.length > 0) store.dispatch(createLocalPicturesAndInitOrder(orderId, kept, true));
  return kept.length > 0;
}

/**
 * Lets the member choose the photos of an order that has none yet, and fills its free slots with them. Resolves with
 * whether it has some now.
 */
export const choosePhotos = (order: LocalOrder): Promise<boolean> =>
  letChoose(order).catch((error) => {
    failureToast(error);
    return false;
  });
