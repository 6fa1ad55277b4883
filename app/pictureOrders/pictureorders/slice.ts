import { createReducer } from '@reduxjs/toolkit';

export interface PictureOrdersSlice {
  loadingPictureOrder: boolean;
  pictureorder: unknown[];
  loadingPictureOrderError?: string;
  loadingPictureOrders: boolean;
  loadingPictureOrdersError?: string;
  loadingPictureOrdersRetryCount: number;
  pushPictureOrdersError?: string;
  pictureorders: unknown[];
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
