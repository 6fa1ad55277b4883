import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { PictureOrderMetadata, PictureOrderStatus } from '../pictureorders/types';
import { emptied, sentFrom } from './carryOver';
import { groupSlots } from './groupSlots';
import type { LocalOrder, LocalPicture, LocalPictureOrderPicture, RenderedPicture } from './types';

/** Picture orders on this device, by order id. */
export type LocalOrdersSlice = Record<string, LocalOrder>;

type Slots = LocalOrder['pictures'];
type Photos = LocalOrder['localPictures'];

const type = (name: string) => `@localOrders:${name}`;

export const createLocalOrder = createAction(type('CREATE_ORDER'), (order: LocalOrder) => ({
  payload: { order },
}));
export const updateLocalOrderId = createAction(
  type('UPDATE_ORDER_ID'),
  (orderId: string, toOrderId: string) => ({ payload: { orderId, toOrderId } }),
);
export const updateLocalOrderAddressId = createAction(
  type('UPDATE_ORDER_ADDRESS'),
  (orderId: string, addressId: string) => ({ payload: { orderId, addressId } }),
);
export const updateLocalOrderMetadata = createAction(
  type('UPDATE_ORDER_METADATA'),
  (orderId: string, metadata: PictureOrderMetadata) => ({ payload: { orderId, metadata } }),
);
export const updateLocalOrderStatus = createAction(
  type('UPDATE_ORDER_STATUS'),
  (orderId: string, status: PictureOrderStatus, updatedAt: number) => ({
    payload: { orderId, status, updatedAt },
  }),
);
/** Mind the order of the arguments: `updateLocalOrderStatus` takes them the other way round. */
export const updateLocalOrder = createAction(
  type('UPDATE_ORDER'),
  (orderId: string, updatedAt: number, status: PictureOrderStatus) => ({
    payload: { orderId, updatedAt, status },
  }),
);
export const fulfilLocalOrder = createAction(type('FULFIL_LOCAL_ORDER'), (orderId: string) => ({
  payload: { orderId },
}));
export const deleteLocalOrder = createAction(type('DELETE_ORDER'), (orderId: string) => ({
  payload: { orderId },
}));
export const updateLocalOrderPictures = createAction(
  type('UPDATE_ORDER_PICTURES'),
  (orderId: string, pictures: Slots) => ({ payload: { orderId, pictures } }),
);
export const initLocalOrder = createAction(
  type('INIT_PICTURE_ORDER_PICTURES'),
  (orderId: string, withPictures: Slots = {}) => ({ payload: { orderId, withPictures } }),
);

interface SlotUpdate {
  orderId: string;
  pictureOrderPictureId: string;
  userPicture?: LocalPicture;
  userPictureId?: string;
  renderedPicture?: RenderedPicture;
  /** The placeholder goes when a photo takes its place. */
  replacePlaceholder?: boolean;
  renderedRef?: string;
  thumbnailRef?: string;
}

export const updateLocalPictureOrderPicture = createAction(
  type('UPDATE_PICTURE_ORDER_PICTURE'),
  ({ replacePlaceholder = false, renderedRef = '', thumbnailRef = '', ...update }: SlotUpdate) => ({
    payload: { ...update, replacePlaceholder, renderedRef, thumbnailRef },
  }),
);
export const resetLocalPictureOrderPicture = createAction(
  type('RESET_PICTURE_ORDER_PICTURE'),
  (orderId: string, pictureOrderPictureId: string) => ({ payload: { orderId, pictureOrderPictureId } }),
);
export const createLocalPictures = createAction(
  type('CREATE_USER_PICTURES'),
  (orderId: string, pictures: Photos) => ({ payload: { orderId, pictures } }),
);
export const updateLocalPicturesOfOrderAction = createAction(
  type('UPDATE_ORDER_LOCAL_PICTURES'),
  (orderId: string, pictures: Photos) => ({ payload: { orderId, pictures } }),
);
export const deleteLocalPicture = createAction(
  type('DELETE_USER_PICTURE'),
  (orderId: string, uri: string) => ({ payload: { orderId, uri } }),
);

export const localOrdersInitialState: LocalOrdersSlice = {};

export const unsentOrders = {
  pick: (orders: LocalOrdersSlice): LocalOrdersSlice =>
    Object.fromEntries(Object.entries(orders).filter(([, { status }]) => status === 'pending')),
  idsIn: (orders: LocalOrdersSlice) => Object.keys(orders),
};

/** Changes fields of a known order; an unknown one stays unknown. */
const change = (orders: LocalOrdersSlice, orderId: string, fields: Partial<LocalOrder>) => {
  const order = orders[orderId];
  if (order) Object.assign(order, fields);
};

export const localOrdersReducer = createReducer(localOrdersInitialState, (builder) =>
  builder
    .addCase(createLocalOrder, (orders, { payload: { order } }) => {
      orders[order.orderId] ??= order;
    })
    .addCase(updateLocalOrderId, (orders, { payload: { orderId, toOrderId } }) => {
      const order = orders[orderId];
      if (!order || order.archived || orderId === toOrderId) return;
      orders[toOrderId] = { ...order, orderId: toOrderId, isLocal: false, archived: false };
      orders[orderId] = { ...order, orderId: toOrderId, archived: true };
    })
    .addCase(updateLocalOrderAddressId, (orders, { payload: { orderId, addressId } }) =>
      change(orders, orderId, { addressId }),
    )
    .addCase(updateLocalOrderMetadata, (orders, { payload: { orderId, metadata } }) =>
      change(orders, orderId, { metadata }),
    )
    .addCase(updateLocalOrderStatus, (orders, { payload: { orderId, status, updatedAt } }) =>
      change(orders, orderId, { status, updatedAt }),
    )
    .addCase(updateLocalOrder, (orders, { payload: { orderId, status, updatedAt } }) =>
      change(orders, orderId, { status, updatedAt }),
    )
    .addCase(fulfilLocalOrder, (orders, { payload: { orderId } }) =>
      change(orders, orderId, { status: 'fulfilled' }),
    )
    .addCase(deleteLocalOrder, (orders, { payload: { orderId } }) => {
      delete orders[orderId];
    })
    .addCase(updateLocalOrderPictures, (orders, { payload: { orderId, pictures } }) =>
      change(orders, orderId, { pictures }),
    )
    .addCase(initLocalOrder, (orders, { payload: { orderId, withPictures } }) =>
      change(orders, orderId, { pictures: withPictures }),
    )
    .addCase(updateLocalPictureOrderPicture, (orders, { payload }) => {
      const { userPicture, userPictureId, renderedPicture, renderedRef, thumbnailRef } = payload;
      const slots = orders[payload.orderId]?.pictures;
      if (!slots) return;
      const old = slots[payload.pictureOrderPictureId];
      const slot = {
        ...old,
        removedPictureId: old && !userPictureId ? sentFrom(old, payload.orderId) : undefined,
        // Also what is not given: an edited version must not outlive its photo.
        ...{ userPicture, userPictureId, renderedPicture, renderedRef, thumbnailRef },
      } as LocalPictureOrderPicture;
      if (payload.replacePlaceholder && userPicture) delete slot.placeholderImage;
      slots[payload.pictureOrderPictureId] = slot;
    })
    .addCase(resetLocalPictureOrderPicture, (orders, { payload: { orderId, pictureOrderPictureId } }) => {
      const slots = orders[orderId]?.pictures;
      const slot = slots?.[pictureOrderPictureId];
      if (slot) slots[pictureOrderPictureId] = emptied(slot, orderId);
    })
    .addCase(createLocalPictures, (orders, { payload: { orderId, pictures } }) =>
      change(orders, orderId, { localPictures: pictures }),
    )
    .addCase(updateLocalPicturesOfOrderAction, (orders, { payload: { orderId, pictures } }) =>
      change(orders, orderId, { localPictures: pictures }),
    )
    .addCase(deleteLocalPicture, (orders, { payload: { orderId, uri } }) => {
      const order = orders[orderId];
      if (!order?.localPictures[uri]) return;
      delete order.localPictures[uri];
      for (const [id, slot] of Object.entries(order.pictures)) {
        if (slot.userPicture?.uri === uri) order.pictures[id] = emptied(slot, orderId);
      }
    }),
);

/** In milliseconds: by then the server knows that an order was sent. */
const KEPT = 31 * 86_400_000;

/**
 * What was sent long ago is asked of the server when somebody looks at it. The start would have to read the prints of
 * all those years each time.
 */
export const localOrdersAtRest = (orders: LocalOrdersSlice): LocalOrdersSlice =>
  Object.fromEntries(
    Object.entries(orders).filter(
      ([, { status, updatedAt }]) => status !== 'fulfilled' || updatedAt > Date.now() - KEPT,
    ),
  );

export const selectLocalOrders = (state: RootState) => state.localOrders;

/** By its own id, also when it moved there from another one; false when there is none. */
export const selectLocalPictureOrder = (state: RootState, orderId: string): LocalOrder | false => {
  const order = state.localOrders[orderId];
  if (order && order.orderId === orderId) return order;
  return Object.values(state.localOrders).find((one) => one.orderId === orderId) ?? false;
};

const noPhotos: Photos = {};
export const selectLocalPhotos = (state: RootState, orderId: string) =>
  state.localOrders[orderId]?.localPictures ?? noPhotos;
export const createSelectLocalPicturesForOrder = (orderId: string) => (state: RootState) =>
  selectLocalPhotos(state, orderId);

export const selectLocalOrderAddressId = (state: RootState, orderId: string) =>
  state.localOrders[orderId]?.addressId;

const noSlots: Slots = {};
/** The order's slots by print format, as the screens show them. */
export const createSelectTemplatesForOrder = (orderId: string) => (state: RootState) =>
  groupSlots(state.localOrders[orderId]?.pictures ?? noSlots);
