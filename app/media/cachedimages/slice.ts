import { createReducer } from '@reduxjs/toolkit';

export interface CachedImagesSlice {
  images: Record<string, unknown>;
  error?: string;
}

export const cachedimagesInitialState: CachedImagesSlice = {
  images: {},
  error: undefined,
};

export const cachedimagesReducer = createReducer(cachedimagesInitialState, () => {});
