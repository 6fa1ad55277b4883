import type { AppNotification } from '@/navigation/notifications/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendUntilAnswered } from '../request';
import { FOTELLA_API_PATH } from '../services';

const notifications = () => FOTELLA_API_PATH() + path`/notifications/app/${getUserId()}`;

export const updateNotificationsAsFulfilled = (ids: string[]) =>
  sendUntilAnswered('PUT', `${notifications()}/status`, { ids, status: 'fulfilled' });

export const deleteAllNotifications = (ids: string[]) =>
  sendUntilAnswered('DELETE', notifications(), { ids });

export const getNotifications = () => read<AppNotification[]>(`${FOTELLA_API_PATH()}/notifications/`);
