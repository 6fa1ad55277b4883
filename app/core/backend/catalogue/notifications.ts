import type { AppNotification } from '@/navigation/notifications/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { defaultRequest } from '../request';
import { FOTELLA_API_PATH } from '../services';
import { standard } from './failures';

const notifications = () => FOTELLA_API_PATH() + path`/notifications/app/${getUserId()}`;

export const updateNotificationsAsFulfilled = (ids: string[]) =>
  standard(defaultRequest('PUT', `${notifications()}/status`, { ids, status: 'fulfilled' }));

export const deleteAllNotifications = (ids: string[]) =>
  standard(defaultRequest('DELETE', notifications(), { ids }));

export const getNotifications = () =>
  standard(defaultRequest<AppNotification[]>('GET', `${FOTELLA_API_PATH()}/notifications/`));
