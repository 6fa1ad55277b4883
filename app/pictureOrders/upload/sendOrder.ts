import { loadingEnd, loadingStart } from '@/components/userInterface/slice';
import { store } from '@/core/store';
import {
  startUpload,
  updatePlaceholderItemUploadCount,
  uploadComplete,
  uploadError,
  uploadOrderComplete,
} from '@/media/uploader/slice';
import { UnusablePhotoError } from '@/media/uploader/uploadFile';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { photoIn } from '../localOrders/carryOver';
import { groupSlots } from '../localOrders/groupSlots';
import { selectLocalPictureOrder, updateLocalPictureOrderPicture } from '../localOrders/slice';
import type { LocalOrder, LocalPicture, RenderedPicture } from '../localOrders/types';
import { getPictureOrderFromFirebase, readPictureOrder, setPictureOrder } from '../pictureorders/operations';
import { submitLocalOrder, updatePictureOrderPicture, uploadLocalOrder } from './orders';
import { compareWithServer, unsentSlots } from './unsentSlots';

function localOrder(orderId: string): LocalOrder {
  const order = selectLocalPictureOrder(store.getState(), orderId);
  if (!order) throw new Error(`No picture order with id: ${orderId}`);
  return order;
}

interface SlotChoice {
  localPictureAsset: LocalPicture;
  renderedPicture?: RenderedPicture;
  pictureOrderPictureId: string;
  orderId: string;
  templateId: string;
}

/**
 * Puts a photo into a slot, here and on the server. It stays in the slot when it cannot be sent, and goes up with the
 * next try. Fails with an `UnusablePhotoError` when its file is gone: then the slot is empty.
 */
export async function uploadPictureForPictureOrder({
  localPictureAsset: userPicture,
  renderedPicture,
  pictureOrderPictureId,
  orderId,
  templateId,
}: SlotChoice): Promise<void> {
  const choice = { userPicture, renderedPicture };
  store.dispatch(loadingStart());
  store.dispatch(
    updateLocalPictureOrderPicture({ ...choice, orderId, pictureOrderPictureId, userPictureId: '' }),
  );
  try {
    await updatePictureOrderPicture(orderId, pictureOrderPictureId, { ...choice, templateId });
  } finally {
    store.dispatch(loadingEnd());
  }
}

/** Some photos of an order did not reach the server. */
export class SlotsNotSentError extends Error {
  override name = 'SlotsNotSentError';

  constructor(
    /** The slots that were not sent. */
    readonly errors: string[],
    /** Those among them whose photo is gone: they are empty now. The others go up with the next try. */
    readonly emptied: string[],
    cause: unknown,
  ) {
    super('An error occurred', { cause });
  }
}

/** Sends what these slots show. Fails with a `SlotsNotSentError`. */
export async function uploadPlaceholderImagesForOrder({
  localOrder: { orderId, pictures },
  missingTemplates,
}: {
  localOrder: Pick<LocalOrder, 'orderId' | 'pictures'>;
  missingTemplates: string[];
}): Promise<void> {
  let left = missingTemplates.length;
  const failures = new Map<string, unknown>();
  store.dispatch(updatePlaceholderItemUploadCount(left));
  await Promise.all(
    missingTemplates.map(async (id) => {
      const slot = pictures[id] ?? { templateId: '' };
      await updatePictureOrderPicture(orderId, id, { ...slot, userPicture: photoIn(slot) }).catch((error) => {
        if (error instanceof Abandoned) throw error;
        failures.set(id, error);
      });
      left -= 1;
      store.dispatch(updatePlaceholderItemUploadCount(left));
    }),
  );
  if (failures.size > 0) {
    const emptied = [...failures].filter(([, error]) => error instanceof UnusablePhotoError);
    const [cause] = failures.values();
    throw new SlotsNotSentError(
      [...failures.keys()],
      emptied.map(([id]) => id),
      cause,
    );
  }
  await store.dispatch(getPictureOrderFromFirebase(orderId));
}

/** Whether the server would print exactly what the order shows here. */
export async function validateLocalPictureOrderWithServerPictureOrder(orderId: string): Promise<boolean> {
  const order = await readPictureOrder(orderId);
  return Object.keys(order.pictures ?? {}).length > 0 && unsentSlots(localOrder(orderId), order).length === 0;
}

/** Sends what the server does not have yet, slot by slot. The order's upload task tells how it went, too. */
export async function preUploadPictureOrder(orderId: string): Promise<void> {
  try {
    const { order, unsent } = await compareWithServer(orderId);
    const slots = Object.values(groupSlots(order.pictures))
      .flat()
      .filter(({ pictureOrderPictureId }) => unsent.includes(pictureOrderPictureId))
      .map((slot) => ({ ...slot, userPicture: photoIn(slot) }));
    store.dispatch(startUpload(orderId, slots));
    await uploadLocalOrder(slots, orderId);
    // Files that the storage had already have not ended the task.
    store.dispatch(uploadComplete(orderId));
    store.dispatch(uploadOrderComplete(orderId));
  } catch (error) {
    const { message, code } = error as { message: string; code?: string };
    store.dispatch(uploadError(orderId, message, code));
    throw error;
  }
}

/**
 * Sends the order off to its address. From then on this device shows what is printed. Fails when the server would
 * print something else than the order shows here.
 */
export async function submitLocalOrderWithAddress(orderId: string): Promise<void> {
  if (!(await validateLocalPictureOrderWithServerPictureOrder(orderId))) {
    throw new Error(`The photos of the picture order ${orderId} have not all been sent`);
  }
  const { data } = await submitLocalOrder(orderId);
  store.dispatch(setPictureOrder({ ...data, orderId, status: 'fulfilled' }));
}
