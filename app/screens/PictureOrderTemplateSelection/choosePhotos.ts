import { errorToast } from '@/components/toasts/failures';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { handleNativeMomentSelectorForPictureOrderPromise } from '@/media/photoSelector/forPictureOrder';
import { sharedImagesSelector } from '@/media/sharedImages/slice';
import { createLocalPicturesAndInitOrder } from '@/pictureOrders/localOrders/operations';
import type { LocalOrder } from '@/pictureOrders/localOrders/types';
import { updateLocalPhotoPaths } from '@/pictureOrders/photoFiles';
import { googleSignIn } from '@/platform/googleSignIn';
import { readSetting } from '@/platform/keyValueStore/readSetting';

const includesScreenshots = async () => (await readSetting('@include_screenshots')) === 'true';

/** Lets the member choose the photos of an order that has none yet, and fills its free slots with them. */
export async function choosePhotos({ orderId, createdAt, pictures }: LocalOrder): Promise<boolean> {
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
  if (kept.length < photos.length) {
    store.dispatch(errorToast(translate('app_screens:SizeSelection.photosLeftOut')));
  }
  if (kept.length > 0) store.dispatch(createLocalPicturesAndInitOrder(orderId, kept, true));
  return kept.length > 0;
}
