import { toDate } from '@/core/dates/toDate';
import type { ActualSubscriptionStatus, ScheduledEvent, Subscription } from './types';

const UNKNOWN: ActualSubscriptionStatus = { scenario: 0 };

type Membership = Pick<Subscription, 'status' | 'prepaidUntil'>;

/** The scenarios are numbered as the backend's makers number them. */
export function deriveActualStatus(
  subscription: Membership | null,
  events: ScheduledEvent[],
): ActualSubscriptionStatus {
  const now = new Date();
  const coming = (kind: ScheduledEvent['event']) =>
    events.find(({ event, triggerAt }) => event === kind && toDate(triggerAt) > now);
  const pause = coming('subscription-pause');
  const activation = coming('subscription-activate');

  if (subscription?.status === 'paused') {
    if (pause) return UNKNOWN;
    return activation ? { status: 'paused', scenario: 4 } : { status: 'churned', scenario: 3 };
  }
  if (subscription?.status !== 'active') return UNKNOWN;
  if (pause && activation) return { status: 'paused', scenario: 2 };
  if (pause) return { status: 'churned', scenario: 1, cancelledFrom: pause.triggerAt };
  if (activation) return UNKNOWN;
  return { status: 'active', scenario: subscription.prepaidUntil ? 5 : 6 };
}
