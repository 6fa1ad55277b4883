import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { AppNotification } from './types';

export interface NotificationsSlice {
  /** The newest first. */
  list: AppNotification[];
  isLoading: boolean;
}

export const setLoading = createAction<boolean>('@f-app/notifications/SET_LOADING_NOTIFICATIONS');
export const setNotifications = createAction<AppNotification[]>('@f-app/notifications/SET_NOTIFICATIONS');
/** By id, as the next one. */
export const setNotificationRead = createAction<string>('@f-app/notifications/SET_NOTIFICATION_READ');
export const deleteNotification = createAction<string>('@f-app/notifications/DELETE_NOTIFICATION');

export const notificationsInitialState: NotificationsSlice = {
  list: [],
  isLoading: false,
};

export const notificationsReducer = createReducer(notificationsInitialState, (builder) =>
  builder
    .addCase(setLoading, (notifications, { payload }) => {
      notifications.isLoading = payload;
    })
    .addCase(setNotifications, (_, { payload }) => ({ list: payload, isLoading: false }))
    .addCase(setNotificationRead, ({ list }, { payload }) => {
      const read = list.find(({ id }) => id === payload);
      if (read) read.status = 'fulfilled';
    })
    .addCase(deleteNotification, (notifications, { payload }) => {
      notifications.list = notifications.list.filter(({ id }) => id !== payload);
    }),
);

/** No query outlives the program. */
export const notificationsAtRest = (notifications: NotificationsSlice): NotificationsSlice => ({
  ...notifications,
  isLoading: false,
});

export const selectNotifications = (state: RootState) => state.notifications.list;
export const selectNotificationsIsLoading = (state: RootState) => state.notifications.isLoading;
