import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { AppNotification } from './types';

export interface NotificationsSlice {
  list: AppNotification[];
  isLoading: boolean;
}

export const setNotifications = createAction<AppNotification[]>('@f-app/notifications/SET_NOTIFICATIONS');

export const notificationsInitialState: NotificationsSlice = {
  list: [],
  isLoading: false,
};

export const notificationsReducer = createReducer(notificationsInitialState, (builder) =>
  builder.addCase(setNotifications, (_, { payload }) => ({ list: payload, isLoading: false })),
);

export const selectNotifications = (state: RootState) => state.notifications.list;
