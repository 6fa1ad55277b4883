import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { getUserId } from '@/core/backend/memberId';
import { path } from '@/core/backend/path';
import { isUncertain } from '@/core/backend/ServiceError';
import { createQueue } from '@/core/queue';
import type { AppThunk } from '@/core/store/types';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { realtimeDb } from '@/platform/realtimeDb';
import { monitoring } from '@/platform/watchers';
import {
  addPictureOrdersToLocalOrders,
  addPictureOrderToLocalOrders,
  addPlaceholders,
} from '../localOrders/operations';
import { deleteLocalOrder, updateLocalOrderAddressId } from '../localOrders/slice';
import { convertPictureOrder, convertPictureOrderCollectionsToArray } from './convertPictureOrder';
import {
  getPictureOrderSucceedAction,
  getPictureOrdersFailedAction,
  getPictureOrdersSucceedAction,
  pictureOrderAddressChanged,
  removePictureOrder,
  setPictureOrderStatus,
} from './slice';
import type { PictureOrder, PictureOrderPicture } from './types';

/** Undefined when nobody is signed in. */
async function forThisMember<Result>(work: (userId: string) => Promise<Result>): Promise<Result | undefined> {
  const userId = getUserId();
  return userId ? work(userId) : undefined;
}

/** How often the photos of an order, or its set, were changed from here. */
let changes = 0;

/** Writes a slot to the server. The order here stays as it is. */
export async function writePictureOrderPicture(
  orderId: string,
  pictureOrderPicture: PictureOrderPicture,
): Promise<void> {
  const answer = await fotellaAPIRequest.putOrderPicture({ orderId, pictureOrderPicture });
  if (!answer) throw new Error('User is not authenticated');
  changes += 1;
}

/** An answer that is older than a change made meanwhile would bring the last photo or set back. */
async function readAfterWrites<Result>(read: () => Promise<Result>): Promise<Result> {
  const before = changes;
  const result = await read();
  return changes === before ? result : readAfterWrites(read);
}

const ordersOf = (userId: string) => path`PictureOrders/${userId}`;
const nodeOf = (userId: string, orderId: string) => ordersOf(userId) + path`/${orderId}`;
/** Without an id the path would be that of all orders. */
const readNode = async (userId: string, orderId: string) =>
  orderId ? ((await realtimeDb.once(nodeOf(userId, orderId))) as PictureOrder | null) : null;

/** Takes the server's order into the store, and what is new in it into the member's copy. */
export const setPictureOrder =
  (order: PictureOrder): AppThunk<void> =>
  (dispatch) => {
    const pictureorder = convertPictureOrder(order);
    dispatch(addPictureOrderToLocalOrders(pictureorder));
    dispatch(getPictureOrderSucceedAction({ pictureorder }));
  };

/**
 * Reads one order of the signed-in member into the store; the device's copy of it is there when this resolves. An
 * order that the server no longer has goes from the store. With nobody signed in, nothing is read and nothing goes.
 */
export const getPictureOrderFromFirebase =
  (orderId: string): AppThunk<Promise<PictureOrder | undefined>> =>
  async (dispatch) => {
    const order = await forThisMember((userId) => readAfterWrites(() => readNode(userId, orderId)));
    if (order) dispatch(setPictureOrder({ ...order, orderId }));
    if (order === null) {
      dispatch(deleteLocalOrder(orderId));
      dispatch(removePictureOrder(orderId));
    }
    return order ?? undefined;
  };

/** The server's order as it is now; the store stays as it is. Fails when there is none. */
export async function readPictureOrder(orderId: string): Promise<PictureOrder> {
  const userId = getUserId();
  if (!userId) throw new Error('no user found');
  const order = await readNode(userId, orderId);
  if (!order) throw new Error(`Picture order does not exist - ${orderId}`);
  return order;
}

/** Reads the member's orders of a status. They take the place of all that the store had read before. */
export const getPictureOrdersFromFirebaseByStatus =
  (status: PictureOrder['status']): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      const orders = await forThisMember((userId) =>
        readAfterWrites(() => realtimeDb.once(ordersOf(userId), ['status', status])),
      );
      if (orders === undefined) return true;
      const pictureorders = convertPictureOrderCollectionsToArray(orders as Record<string, PictureOrder>);
      dispatch(addPictureOrdersToLocalOrders(pictureorders));
      dispatch(getPictureOrdersSucceedAction({ pictureorders }));
      return true;
    } catch (error) {
      if (error instanceof Abandoned) return true;
      dispatch(getPictureOrdersFailedAction({ error: (error as Error).message }));
      return false;
    }
  };

const watched = new Map<string, () => void>();

/** Keeps the status of an order in the store up to date, until `removePictureOrderListener`. */
export const getPictureOrderStatusFromFirebase =
  (orderId: string): AppThunk<void> =>
  (dispatch) => {
    removePictureOrderListener(orderId);
    const stop = realtimeDb.listen(
      nodeOf(getUserId(), orderId),
      (order) => dispatch(setPictureOrderStatus(orderId, (order as PictureOrder | null)?.status)),
      (error) => monitoring.capture(error),
    );
    watched.set(orderId, stop);
  };

export function removePictureOrderListener(orderId: string): void {
  watched.get(orderId)?.();
  watched.delete(orderId);
}

/** Resolves with the changed order. After a lost answer, the order itself tells whether it has the set. */
async function putSet(orderId: string, sku: string): Promise<PictureOrder> {
  try {
    return (await fotellaAPIRequest.updatePictureOrderSet({ orderId, photoPackageSku: sku })).data;
  } catch (error) {
    if (!isUncertain(error)) throw error;
    const order = await readAfterWrites(() => readPictureOrder(orderId)).catch((reason) => {
      throw reason instanceof Abandoned ? reason : error;
    });
    if (order.metadata?.sku !== sku) throw error;
    return order;
  }
}

/**
 * Changes the photo set of an order, unless it has this one. The member's photos move to the new slots of their size,
 * or fill the others: also what another device has put into the set since it was last read here.
 */
export const handleSKUChangeAndPictureMigration =
  (orderId: string, sku: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const order = await dispatch(getPictureOrderFromFirebase(orderId));
    if (order?.metadata?.sku === sku) return;
    const changed = await forThisMember(() => putSet(orderId, sku));
    if (!changed) throw new Error('User is not authenticated');
    changes += 1;
    dispatch(setPictureOrder({ ...changed, orderId }));
    dispatch(addPlaceholders(orderId));
  };

const conversions = new Map<string, Promise<unknown>>();

/** Gives the order up for a photo book, once, however often it is asked for meanwhile. */
export function convertPictureOrderToPhotoBook({
  pictureOrderId,
}: {
  pictureOrderId: string;
}): Promise<unknown> {
  const running = conversions.get(pictureOrderId);
  if (running) return running;
  const conversion = fotellaAPIRequest
    .convertPictureOrderToPhotoBook({ pictureOrderId })
    .then(({ data }) => data)
    .finally(() => conversions.delete(pictureOrderId));
  conversions.set(pictureOrderId, conversion);
  return conversion;
}

/** The member's own address, whichever it is. */
const DEFAULT_ADDRESS = 'subscriptionV0';

// Two quick choices reach the server in their order.
const addressWrites = createQueue(1);

/** Sends the order to an address. It stays with the one it had when this fails. */
export const updateOrderAddressId =
  ({
    addressId = DEFAULT_ADDRESS,
    orderId,
  }: {
    addressId?: string;
    orderId: string;
  }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await addressWrites(() => fotellaAPIRequest.putAddressIdOrder({ addressId, orderId }));
    dispatch(pictureOrderAddressChanged({ addressId, orderId }));
    dispatch(updateLocalOrderAddressId(orderId, addressId));
  };

/** Empties a slot on the server. The order here stays as it is. */
export async function clearPictureOrderPicture(
  orderId: string,
  templateId: string,
  pictureOrderPictureId: string,
): Promise<void> {
  const pictureOrderPicture = {
    templateId,
    pictureOrderPictureId,
    thumbnailRef: '',
    renderedRef: '',
    userPictureId: '',
  };
  try {
    await writePictureOrderPicture(orderId, pictureOrderPicture);
  } catch (error) {
    console.error('clearPictureOrderPicture...error', error);
    monitoring.capture(error);
  }
}
