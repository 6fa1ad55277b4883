import type { PauseRequest, ScheduledEvent, Subscription } from '@/subscriptions/subscription/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { defaultRequest } from '../request';
import { FOTELLA_API_PATH } from '../services';
import { standard } from './failures';

const subscription = () => FOTELLA_API_PATH() + path`/subscriptions/${getUserId()}`;

export const getUserSubscription = () => standard(defaultRequest<Subscription | null>('GET', subscription()));

/** Pauses the membership, or ends it when the request names no duration. */
export const pauseUserSubscription = (request: PauseRequest) =>
  standard(defaultRequest('POST', `${subscription()}/pause`, request));

export const unpauseUserSubscription = () =>
  standard(defaultRequest<Subscription>('PUT', `${subscription()}/unpause`));

/** By event id. */
export const getScheduledEvents = () =>
  standard(
    defaultRequest<Record<string, ScheduledEvent> | null>(
      'GET',
      FOTELLA_API_PATH() + path`/eventSchedules/user/${getUserId()}`,
    ),
  );

/** Plans that a paused subscription becomes active again. */
export const scheduleSubscriptionActivation = (id: string) =>
  standard(
    defaultRequest(
      'POST',
      FOTELLA_API_PATH() + path`/eventSchedules/subscription/${getUserId()}/activate/${id}`,
      undefined,
      false,
    ),
  );
