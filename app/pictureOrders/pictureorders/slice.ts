import { createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { PictureOrder } from './types';

export interface PictureOrdersSlice {
  loadingPictureOrder: boolean;
  pictureorder: unknown[];
  loadingPictureOrderError?: string;
  loadingPictureOrders: boolean;
  loadingPictureOrdersError?: string;
  loadingPictureOrdersRetryCount: number;
  pushPictureOrdersError?: string;
  pictureorders: PictureOrder[];
  /** Of the order that is watched: its id, a hyphen and its status. */
  pictureOrderStatus?: string;
  pictureorderFeedback: Record<string, unknown>;
}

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

export const pictureordersReducer = createReducer(pictureordersInitialState, () => {});

export const selectPictureOrder = (state: RootState, id?: string) =>
  state.pictureorders.pictureorders.find(({ orderId }) => orderId === id);
export const selectPictureOrderStatus = (state: RootState) => state.pictureorders.pictureOrderStatus;
