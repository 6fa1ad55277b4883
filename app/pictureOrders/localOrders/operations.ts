import type { AppThunk } from '@/core/store/types';
import type { ConvertedPictureOrder } from '../pictureorders/convertPictureOrder';
import { carryOver, dealPlaceholders, emptied, isEmpty } from './carryOver';
import {
  createLocalOrder,
  createLocalPictures,
  deleteLocalOrder,
  initLocalOrder,
  selectLocalPhotos,
  selectLocalPictureOrder,
  updateLocalOrder,
  updateLocalOrderMetadata,
  updateLocalOrderPictures,
  updateLocalPicturesOfOrderAction,
} from './slice';
import type { LocalOrder, LocalPicture, LocalPictureOrderPicture } from './types';

/** The device's copy of an order that it meets for the first time. */
const toLocalOrder = (order: ConvertedPictureOrder): LocalOrder => ({
  addressId: order.addressId || 'subscriptionV0',
  orderId: order.orderId,
  isLocal: false,
  status: order.status,
  createdAt: order.createdAt,
  updatedAt: order.updatedAt,
  metadata: order.metadata,
  pictures: order.pictures,
  localPictures: {},
});

const hasSlots = ({ pictures }: Pick<LocalOrder, 'pictures'>) => Object.keys(pictures).length > 0;

/** Brings the device's copy of an order up to date. What the member has put into it and not sent yet stays. */
export const addPictureOrderToLocalOrders =
  (order: ConvertedPictureOrder): AppThunk<void> =>
  (dispatch, getState) => {
    const { orderId, status, updatedAt, metadata = {}, pictures } = order;
    const local = getState().localOrders[orderId];
    if (status === 'rejected') {
      dispatch(deleteLocalOrder(orderId));
    } else if (!local) {
      dispatch(createLocalOrder(toLocalOrder(order)));
    } else if (status === 'fulfilled') {
      // Nothing here is needed any more: the server shows what it prints.
      dispatch(createLocalPictures(orderId, {}));
      dispatch(updateLocalOrderPictures(orderId, pictures));
      dispatch(updateLocalOrder(orderId, updatedAt, status));
    } else if (updatedAt > local.updatedAt) {
      dispatch(updateLocalOrderMetadata(orderId, metadata));
      if (hasSlots(order))
        dispatch(updateLocalOrderPictures(orderId, carryOver(pictures, local.pictures, orderId)));
      dispatch(updateLocalOrder(orderId, updatedAt, status));
    }
  };

/** Brings the device's copies of the open orders up to date. Orders that are not in the list stay as they are. */
export const addPictureOrdersToLocalOrders =
  (orders: ConvertedPictureOrder[]): AppThunk<void> =>
  (dispatch, getState) => {
    const known = getState().localOrders;
    for (const order of orders) {
      const { orderId, status, updatedAt, metadata = {}, pictures } = order;
      const local = known[orderId];
      if (!local) {
        const isOpen = status === 'pending' && hasSlots(order);
        if (isOpen || status === 'fulfilled') dispatch(createLocalOrder(toLocalOrder(order)));
        continue;
      }
      // The server may not have heard yet that the member has sent it.
      const isSentHere = local.status === 'fulfilled' && updatedAt <= local.updatedAt;
      if (status !== 'pending' || isSentHere) continue;
      if (local.status === 'fulfilled') dispatch(updateLocalOrder(orderId, updatedAt, status));
      dispatch(updateLocalOrderMetadata(orderId, metadata));
      if (hasSlots(order))
        dispatch(updateLocalOrderPictures(orderId, carryOver(pictures, local.pictures, orderId)));
    }
  };

/** Photos by address. Those that are new to the order are marked with the time. */
function stamp(known: LocalOrder['localPictures'], photos: LocalPicture[]): LocalOrder['localPictures'] {
  const newDate = Math.round(Date.now() / 1000);
  return Object.fromEntries(
    photos.map((photo) => [photo.uri, known[photo.uri] ? photo : { ...photo, newDate }]),
  );
}

/** Makes these the photos of the order. The slots stay as they are. */
export const updateLocalPicturesOfOrder =
  (orderId: string, photos: LocalPicture[]): AppThunk<void> =>
  (dispatch, getState) => {
    const known = selectLocalPhotos(getState(), orderId);
    dispatch(updateLocalPicturesOfOrderAction(orderId, stamp(known, photos)));
  };

const empty = (
  { orderId, pictures }: LocalOrder,
  isToEmpty: (slot: LocalPictureOrderPicture) => boolean,
): LocalOrder['pictures'] =>
  Object.fromEntries(
    Object.entries(pictures).map(([id, slot]) => [
      id,
      isToEmpty(slot) ? { ...emptied(slot, orderId), pictureOrderPictureId: id } : slot,
    ]),
  );

/** Makes these the photos of the order, and with `withPlaceholders` fills its free slots with them. */
export const createLocalPicturesAndInitOrder =
  (orderId: string, photos: LocalPicture[], withPlaceholders = false): AppThunk<void> =>
  (dispatch, getState) => {
    const order = selectLocalPictureOrder(getState(), orderId);
    if (!order) return;
    const isFree = (slot: LocalPictureOrderPicture) => !slot.userPicture && !slot.userPictureId;
    dispatch(createLocalPictures(orderId, stamp(order.localPictures, photos)));
    dispatch(initLocalOrder(orderId, empty(order, isFree)));
    if (withPlaceholders) dispatch(addPlaceholders(orderId));
  };

/** Fills the free slots with photos of the order. */
export const addPlaceholders =
  (orderId: string): AppThunk<void> =>
  (dispatch, getState) => {
    const order = selectLocalPictureOrder(getState(), orderId);
    if (!order) return;
    dispatch(initLocalOrder(orderId, dealPlaceholders(order.pictures, Object.values(order.localPictures))));
  };

/**
 * Fills what has become free in an order that the member has begun, also by taking its photo out of the choice. One
 * without any photo stays empty.
 */
export const refillPlaceholders =
  (orderId: string): AppThunk<void> =>
  (dispatch, getState) => {
    const order = selectLocalPictureOrder(getState(), orderId);
    if (!order) return;
    const { pictures, localPictures } = order;
    const isTakenOut = ({ userPicture, placeholderImage }: LocalPictureOrderPicture) =>
      !userPicture && placeholderImage !== undefined && !(placeholderImage.uri in localPictures);
    const kept = Object.values(pictures).some(isTakenOut) ? empty(order, isTakenOut) : pictures;
    const slots = Object.values(kept);
    const isBegun = slots.some(isEmpty) && !slots.every(isEmpty);
    const filled = isBegun ? dealPlaceholders(kept, Object.values(localPictures)) : kept;
    if (filled !== pictures) dispatch(initLocalOrder(orderId, filled));
  };

/** Empties every slot. The photos stay with the order, and the server keeps what it has. */
export const resetLocalPictureOrder =
  (orderId: string): AppThunk<void> =>
  (dispatch, getState) => {
    const order = selectLocalPictureOrder(getState(), orderId);
    if (order)
      dispatch(
        initLocalOrder(
          orderId,
          empty(order, () => true),
        ),
      );
  };
