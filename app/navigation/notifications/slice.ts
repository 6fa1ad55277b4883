import { createReducer } from '@reduxjs/toolkit';

export interface NotificationsSlice {
  list: unknown[];
  isLoading: boolean;
}

export const notificationsInitialState: NotificationsSlice = {
  list: [],
  isLoading: false,
};

export const notificationsReducer = createReducer(notificationsInitialState, () => {});
