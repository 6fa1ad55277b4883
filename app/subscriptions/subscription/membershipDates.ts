import { formatDate } from '@/core/dates/dateTexts';
import { translate } from '@/core/texts/translate';
import { nextCharge } from './nextCharge';
import type { Subscription } from './types';

const text = (key: string, date?: string) => translate(`app_manageSubscription:${key}`, { date });

/** What lies ahead, in words: how the membership goes on, and when the member pays. */
export function membershipDates(membership: Subscription): string[] {
  const { status, actualStatus, cancelledFrom, pausedUntil } = membership;
  const isActive = status === 'active';
  const isCancelled = actualStatus === 'churned';
  if (isCancelled && isActive) {
    const end = cancelledFrom ?? nextCharge(membership);
    return end ? [`${text('SubscriptionCard.CancelledFrom.label')} ${formatDate(end)}`] : [];
  }
  // Without a look at what is planned, a pause passes for a cancellation.
  if (isCancelled && !pausedUntil) return [text('SubscriptionCard.cancelled.text')];
  // A pause ends with a payment.
  const date = (!isActive && pausedUntil) || nextCharge(membership);
  if (!date) return [];
  return [
    text(`MembershipCard.${isActive ? 'renewsDate' : 'pausedUntilDate'}.label`, formatDate(date)),
    text('MembershipCard.nextChargeDate.label', formatDate(date, 'DD-MM-YYYY')),
  ];
}
