import { createReducer } from '@reduxjs/toolkit';

export interface StoriesSlice {
  list: Record<string, unknown>;
  isLoading: boolean;
  showExportMenu: boolean;
}

export const storiesInitialState: StoriesSlice = {
  list: {},
  isLoading: false,
  showExportMenu: false,
};

export const storiesReducer = createReducer(storiesInitialState, () => {});
