import { createReducer } from '@reduxjs/toolkit';

export interface SharedImagesSlice {
  loading: boolean;
  images: unknown[];
}

export const sharedImagesInitialState: SharedImagesSlice = {
  loading: false,
  images: [],
};

export const sharedImagesReducer = createReducer(sharedImagesInitialState, () => {});
