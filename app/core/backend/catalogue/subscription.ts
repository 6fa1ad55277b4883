import type {
  CancelRequest,
  PauseRequest,
  ScheduledEvent,
  Subscription,
} from '@/subscriptions/subscription/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendOnce, sendUntilAnswered } from '../request';
import { FOTELLA_API_PATH } from '../services';

const subscription = () => FOTELLA_API_PATH() + path`/subscriptions/${getUserId()}`;

export const getUserSubscription = () => read<Subscription | null>(subscription());

export const pauseUserSubscription = (request: PauseRequest) =>
  sendUntilAnswered('POST', `${subscription()}/pause`, request);

/** To the backend, the end of a membership is a pause without a duration. */
export const cancelUserSubscription = (request: CancelRequest) =>
  sendUntilAnswered('POST', `${subscription()}/pause`, request);

export const unpauseUserSubscription = () =>
  sendUntilAnswered<Subscription>('PUT', `${subscription()}/unpause`);

/** By event id. */
export const getScheduledEvents = () =>
  read<Record<string, ScheduledEvent> | null>(FOTELLA_API_PATH() + path`/eventSchedules/user/${getUserId()}`);

/** Plans that a paused subscription becomes active again. */
export const scheduleSubscriptionActivation = (id: string) =>
  sendOnce('POST', FOTELLA_API_PATH() + path`/eventSchedules/subscription/${getUserId()}/activate/${id}`);
