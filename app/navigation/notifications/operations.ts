import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { notificationsData } from '@/core/backend/cloudData';
import { getUserId } from '@/core/backend/memberId';
import { swallowed } from '@/core/backend/swallowed';
import type { AppThunk } from '@/core/store/types';
import {
  deleteNotification,
  selectNotifications,
  setLoading,
  setNotificationRead,
  setNotifications,
} from './slice';
import type { AppNotification } from './types';

/** Keeps the member's notifications as the backend has them. Returns what ends that. */
export const getNotificationsForUser = (): AppThunk<() => void> => (dispatch) => {
  if (!getUserId()) return () => {};
  dispatch(setLoading(true));
  return notificationsData(({ docs }) => {
    dispatch(setNotifications(docs.map(({ id, data }) => ({ id, ...data }) as AppNotification)));
  });
};

// What these change shows at once. What does not reach the backend comes back with its next word.

export const markNotificationAsRead =
  (notificationId: string): AppThunk<void> =>
  (dispatch) => {
    dispatch(setNotificationRead(notificationId));
    swallowed(fotellaAPIRequest.updateNotificationsAsFulfilled([notificationId]));
  };

export const clearNotification =
  (notificationId: string): AppThunk<void> =>
  (dispatch) => {
    dispatch(deleteNotification(notificationId));
    swallowed(fotellaAPIRequest.deleteAllNotifications([notificationId]));
  };

export const markAllNotificationsAsRead = (): AppThunk<void> => (dispatch, getState) => {
  const list = selectNotifications(getState());
  dispatch(setNotifications(list.map((one) => ({ ...one, status: 'fulfilled' }))));
  swallowed(fotellaAPIRequest.updateNotificationsAsFulfilled(list.map(({ id }) => id)));
};

export const clearAllNotifications = (): AppThunk<void> => (dispatch, getState) => {
  const ids = selectNotifications(getState()).map(({ id }) => id);
  dispatch(setNotifications([]));
  swallowed(fotellaAPIRequest.deleteAllNotifications(ids));
};
