import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { refusalText } from '@/core/backend/ServiceError';
import { createQueue } from '@/core/queue';
import { store } from '@/core/store';
import { updateUploadByOne } from '@/media/uploader/slice';
import { UnusablePhotoError } from '@/media/uploader/uploadFile';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { holdMember } from '@/platform/cloud/asMember';
import { monitoring } from '@/platform/watchers';
import { photoIn, referencesOf } from '../localOrders/carryOver';
import type { SlotWithId } from '../localOrders/groupSlots';
import {
  fulfilLocalOrder,
  resetLocalPictureOrderPicture,
  selectLocalOrderAddressId,
  selectLocalPhotos,
  updateLocalPictureOrderPicture,
  updateLocalPicturesOfOrderAction,
} from '../localOrders/slice';
import type { LocalPicture, LocalPictureOrderPicture } from '../localOrders/types';
import {
  clearPictureOrderPicture,
  readPictureOrder,
  writePictureOrderPicture,
} from '../pictureorders/operations';
import type { PictureOrderPicture } from '../pictureorders/types';
import { createRenderedPicture, prepareAndUploadUserPicture } from './pictures';
import { signedInUserId } from './references';

type SlotReferences = Pick<PictureOrderPicture, 'userPictureId' | 'renderedRef' | 'thumbnailRef'>;

/** No slot is offered the photo again. */
function forgetPhoto(orderId: string, { uri }: LocalPicture): void {
  const { [uri]: _gone, ...others } = selectLocalPhotos(store.getState(), orderId);
  store.dispatch(updateLocalPicturesOfOrderAction(orderId, others));
}

/** Uploads what a slot prints. A picture that another device chose is in the storage already. */
async function uploadPicturesOf(slot: LocalPictureOrderPicture, orderId: string): Promise<SlotReferences> {
  const { userPicture: photo, renderedPicture } = slot;
  if (!photo && slot.userPictureId) return referencesOf(slot);
  if (!photo) throw new Error('No User Picture');
  // A member's photos must not get into another account.
  const ensureStillHere = holdMember();
  const { userPicture, userPictureId } = await prepareAndUploadUserPicture(photo, orderId).catch((error) => {
    if (error instanceof UnusablePhotoError) forgetPhoto(orderId, photo);
    throw error;
  });
  ensureStillHere();
  await fotellaAPIRequest.postUserPicturesBatch({ userPictures: [userPicture] });
  ensureStillHere();
  const [renderedRef, thumbnailRef] = renderedPicture
    ? await createRenderedPicture(renderedPicture, userPictureId, orderId)
    : ['', ''];
  return { userPictureId, renderedRef, thumbnailRef };
}

/** The member may have put another photo into the slot while this one was on its way. */
function isUnchanged(
  orderId: string,
  slotId: string,
  { userPicture, renderedPicture }: LocalPictureOrderPicture,
) {
  const slot = store.getState().localOrders[orderId]?.pictures[slotId];
  return (
    slot !== undefined &&
    photoIn(slot)?.uri === userPicture?.uri &&
    slot.renderedPicture?.uri === renderedPicture?.uri
  );
}

/** Writes a slot, unless the member has put another photo into it meanwhile. */
async function writeSlot(
  orderId: string,
  pictureOrderPictureId: string,
  slot: LocalPictureOrderPicture,
  references: SlotReferences,
): Promise<void> {
  const { templateId, userPicture, renderedPicture } = slot;
  if (!isUnchanged(orderId, pictureOrderPictureId, slot)) return;
  await writePictureOrderPicture(orderId, { templateId, pictureOrderPictureId, ...references });
  if (!isUnchanged(orderId, pictureOrderPictureId, slot)) return;
  store.dispatch(
    updateLocalPictureOrderPicture({
      orderId,
      pictureOrderPictureId,
      userPicture,
      renderedPicture,
      ...references,
      replacePlaceholder: true,
    }),
  );
}

const writes: Record<string, ReturnType<typeof createQueue>> = {};

/** Side by side, the slower write of a slot would bring back the photo that the other one has replaced. */
export function writeInTurn(
  orderId: string,
  slotId: string,
  write: () => Promise<unknown>,
): Promise<unknown> {
  const key = `${orderId} ${slotId}`;
  writes[key] ??= createQueue(1);
  return writes[key](write);
}

/**
 * Brings a slot to the server: what it prints, and then the slot itself, here too. One whose photo cannot be used is
 * emptied in both places; after any other failure both keep what they had.
 */
export async function updatePictureOrderPicture(
  orderId: string,
  slotId: string,
  slot: LocalPictureOrderPicture,
): Promise<void> {
  try {
    const references = await uploadPicturesOf(slot, orderId);
    await writeInTurn(orderId, slotId, () => writeSlot(orderId, slotId, slot, references));
  } catch (failure) {
    const { message } = failure as Error;
    monitoring.breadcrumb({
      category: 'userPictures',
      message: 'createUserPicture error',
      level: 'info',
      data: { message, orderId, slotId },
    });
    monitoring.capture(failure);
    if (!(failure instanceof UnusablePhotoError)) throw failure;
    if (isUnchanged(orderId, slotId, slot)) {
      store.dispatch(resetLocalPictureOrderPicture(orderId, slotId));
      await writeInTurn(orderId, slotId, () => clearPictureOrderPicture(orderId, slot.templateId, slotId));
    }
    throw new UnusablePhotoError(message, slotId);
  }
}

/** Brings the slots to the server one after another, up to the first that fails. The next try goes on there. */
export async function uploadLocalOrder(slots: SlotWithId[], orderId: string): Promise<void> {
  const ensureStillHere = holdMember();
  const { data: order } = await fotellaAPIRequest.getPictureOrder({ userId: signedInUserId(), orderId });
  if (!order) throw new Error(`No picture order with id: ${orderId}`);
  for (const slot of slots) {
    ensureStillHere();
    await updatePictureOrderPicture(orderId, slot.pictureOrderPictureId, slot);
    store.dispatch(updateUploadByOne(orderId));
  }
}

/** There was no answer to the sending of an order: it may have been taken all the same. */
export class MaybeSentError extends Error {
  override name = 'MaybeSentError';

  constructor(cause: unknown) {
    super('Nobody knows whether the picture order was sent', { cause });
  }
}

/** After a lost answer the order itself may tell that it was taken. */
async function submit(orderId: string) {
  try {
    return await fotellaAPIRequest.putFullfillOrder({ orderId });
  } catch (error) {
    if (error instanceof Abandoned || refusalText(error)) throw error;
    const order = await readPictureOrder(orderId).catch(() => undefined);
    if (order?.status !== 'fulfilled') throw new MaybeSentError(error);
    return { data: order };
  }
}

/** Sends the order off. It stays pending on this device until the server has taken it. */
export async function submitLocalOrder(orderId: string) {
  const addressId = selectLocalOrderAddressId(store.getState(), orderId);
  if (!addressId) throw new Error(`No address for the picture order with id: ${orderId}`);
  await fotellaAPIRequest.putAddressIdOrder({ addressId, orderId });
  const answer = await submit(orderId);
  if (!answer) throw new Error('User is not authenticated');
  store.dispatch(fulfilLocalOrder(orderId));
  return answer;
}
