import { createReducer } from '@reduxjs/toolkit';

export interface SharedPicturesSlice {
  loadingMoments: boolean;
  moments: unknown[];
}

export const sharedpicturesInitialState: SharedPicturesSlice = {
  loadingMoments: false,
  moments: [],
};

export const sharedpicturesReducer = createReducer(sharedpicturesInitialState, () => {});
