import { createReducer } from '@reduxjs/toolkit';

export interface UserPicturesSlice {
  isLoading: boolean;
  userpictures: unknown[];
}

export const userpicturesInitialState: UserPicturesSlice = {
  isLoading: false,
  userpictures: [],
};

export const userpicturesReducer = createReducer(userpicturesInitialState, () => {});
