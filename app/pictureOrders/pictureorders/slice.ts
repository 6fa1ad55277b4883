import { createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { PictureOrder, PictureOrderStatus } from './types';

export interface PictureOrdersSlice {
  loadingPictureOrder: boolean;
  pictureorder: unknown[];
  loadingPictureOrderError?: string;
  loadingPictureOrders: boolean;
  loadingPictureOrdersError?: string;
  loadingPictureOrdersRetryCount: number;
  pushPictureOrdersError?: string;
  /** As the server had them when they were last read. */
  pictureorders: PictureOrder[];
  /** Of the order that is watched: its id, a hyphen and its status. */
  pictureOrderStatus?: string;
  pictureorderFeedback: Record<string, unknown>;
}

/** An action whose fields stand beside its type, not in a payload. */
const flatAction = <Type extends string, Arguments extends unknown[], Fields extends object>(
  type: Type,
  fields: (...given: Arguments) => Fields,
) => Object.assign((...given: Arguments) => ({ ...fields(...given), type }), { type });

const type = <Name extends string>(name: Name) => `@pictureorders:${name}` as const;

/** Puts an order in the place of the one with its id, or at the end. */
export const getPictureOrderSucceedAction = flatAction(
  type('PICTURE_ORDER_LOAD_SUCCEED'),
  ({ pictureorder }: { pictureorder: PictureOrder }) => ({ pictureorder }),
);
export const getPictureOrdersSucceedAction = flatAction(
  type('PICTURE_ORDERS_LOAD_SUCCEED'),
  ({ pictureorders }: { pictureorders: PictureOrder[] }) => ({ pictureorders }),
);
export const getPictureOrdersFailedAction = flatAction(
  type('PICTURE_ORDERS_LOAD_FAILED'),
  ({ error }: { error: string }) => ({ error }),
);
export const pictureOrderAddressChanged = flatAction(
  type('UPDATE_ORDER_ADDRESS_ID'),
  ({ orderId, addressId }: { orderId: string; addressId: string }) => ({ orderId, addressId }),
);
export const setPictureOrderStatus = flatAction(
  type('UPDATE_PICTURE_ORDER_STATUS'),
  (orderId: string, status?: PictureOrderStatus) => ({ orderId, status }),
);
export const removePictureOrder = flatAction(type('REMOVE_PICTURE_ORDER'), (orderId: string) => ({
  orderId,
}));

export const pictureordersInitialState: PictureOrdersSlice = {
  loadingPictureOrder: false,
  pictureorder: [],
  loadingPictureOrderError: undefined,
  loadingPictureOrders: false,
  loadingPictureOrdersError: undefined,
  loadingPictureOrdersRetryCount: 0,
  pushPictureOrdersError: undefined,
  pictureorders: [],
  pictureOrderStatus: undefined,
  pictureorderFeedback: {},
};

const findIn = ({ pictureorders }: PictureOrdersSlice, id?: string) =>
  pictureorders.find(({ orderId }) => orderId === id);

export const pictureordersReducer = createReducer(pictureordersInitialState, (builder) =>
  builder
    .addCase(getPictureOrderSucceedAction, (state, { pictureorder }) => {
      const place = state.pictureorders.findIndex(({ orderId }) => orderId === pictureorder.orderId);
      if (place < 0) state.pictureorders.push(pictureorder);
      else state.pictureorders[place] = pictureorder;
    })
    .addCase(getPictureOrdersSucceedAction, (state, { pictureorders }) => {
      state.loadingPictureOrdersError = undefined;
      state.loadingPictureOrdersRetryCount = 0;
      state.pictureorders = pictureorders;
    })
    .addCase(getPictureOrdersFailedAction, (state, { error }) => {
      state.loadingPictureOrdersError = error;
      state.loadingPictureOrdersRetryCount += 1;
    })
    .addCase(pictureOrderAddressChanged, (state, { orderId, addressId }) => {
      const order = findIn(state, orderId);
      if (order) order.addressId = addressId;
    })
    .addCase(setPictureOrderStatus, (state, { orderId, status }) => {
      state.pictureOrderStatus = `${orderId}-${status}`;
    })
    .addCase(removePictureOrder, (state, action) => {
      state.pictureorders = state.pictureorders.filter(({ orderId }) => orderId !== action.orderId);
    }),
);

export const selectPictureOrder = (state: RootState, id?: string) => findIn(state.pictureorders, id);
export const selectPictureOrderStatus = (state: RootState) => state.pictureorders.pictureOrderStatus;
