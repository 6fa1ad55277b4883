import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { store } from '@/core/store';
import { whileRunning } from '@/media/uploader/running';
import { updateUploadByOne } from '@/media/uploader/slice';
import { UnusablePhotoError } from '@/media/uploader/uploadFile';
import { monitoring } from '@/platform/watchers';
import type { SlotWithId } from '../localOrders/groupSlots';
import { fulfilLocalOrder, selectLocalOrderAddressId } from '../localOrders/slice';
import type { LocalPictureOrderPicture } from '../localOrders/types';
import { clearPictureOrderPicture } from '../pictureorders/operations';
import type { PictureOrderPicture } from '../pictureorders/types';
import { createRenderedPicture, prepareAndUploadUserPicture } from './pictures';
import { signedInUserId } from './references';

async function uploadSlot(orderId: string, slotId: string, slot: LocalPictureOrderPicture) {
  const { templateId, userPicture: photo, renderedPicture } = slot;
  if (!photo) throw new Error('No User Picture');

  const { userPicture, userPictureId } = await prepareAndUploadUserPicture(photo, orderId);
  await fotellaAPIRequest.postUserPicturesBatch({ userPictures: [userPicture] });
  const [renderedRef, thumbnailRef] = renderedPicture
    ? await createRenderedPicture(renderedPicture, userPictureId, orderId)
    : ['', ''];

  const pictureOrderPicture: PictureOrderPicture = {
    templateId,
    pictureOrderPictureId: slotId,
    userPictureId,
    renderedRef,
    thumbnailRef,
  };
  const answer = await fotellaAPIRequest.putOrderPicture({ orderId, pictureOrderPicture });
  if (!answer) throw new Error('User is not authenticated');
  return answer;
}

/** Uploads what a slot prints and writes the slot on the server. Resolves with the server's answer. */
export async function updatePictureOrderPicture(
  orderId: string,
  slotId: string,
  slot: LocalPictureOrderPicture,
) {
  try {
    return await uploadSlot(orderId, slotId, slot);
  } catch (failure) {
    const { message } = failure as Error;
    const error = failure instanceof UnusablePhotoError ? new UnusablePhotoError(message, slotId) : failure;
    monitoring.breadcrumb({
      category: 'userPictures',
      message: 'createUserPicture error',
      level: 'info',
      data: { message, orderId, slotId },
    });
    monitoring.capture(error);
    throw error;
  }
}

/**
 * Uploads the slots one after another, up to the first that fails. A slot whose photo cannot be used is emptied on
 * the server; after any other failure the server keeps what it had, and the next try goes on.
 */
export const uploadLocalOrder = (slots: SlotWithId[], orderId: string): Promise<void> =>
  whileRunning(orderId, async () => {
    const { data: order } = await fotellaAPIRequest.getPictureOrder({ userId: signedInUserId(), orderId });
    if (!order) throw new Error(`No picture order with id: ${orderId}`);
    for (const slot of slots) {
      const { pictureOrderPictureId: slotId, templateId } = slot;
      try {
        await updatePictureOrderPicture(orderId, slotId, slot);
      } catch (error) {
        if (error instanceof UnusablePhotoError) await clearPictureOrderPicture(orderId, templateId, slotId);
        throw error;
      }
      store.dispatch(updateUploadByOne(orderId));
    }
  });

/** Sends the order off. It stays pending on this device until the server has taken it. */
export async function submitLocalOrder(orderId: string) {
  const addressId = selectLocalOrderAddressId(store.getState(), orderId);
  if (!addressId) throw new Error(`No address for the picture order with id: ${orderId}`);
  await fotellaAPIRequest.putAddressIdOrder({ addressId, orderId });
  const answer = await fotellaAPIRequest.putFullfillOrder({ orderId });
  if (!answer) throw new Error('User is not authenticated');
  store.dispatch(fulfilLocalOrder(orderId));
  return answer;
}
