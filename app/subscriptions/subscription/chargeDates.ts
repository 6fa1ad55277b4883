import { addMonths } from 'date-fns/addMonths';
import { startOfToday } from 'date-fns/startOfToday';
import { formatDate } from '@/core/dates/dateTexts';
import { toDate } from '@/core/dates/toDate';
import type { RootState } from '@/core/store/types';
import { chargeDay, FREE_RETURN, nextCharge } from './nextCharge';
import { subscriptionSelector } from './slice';
import type { Subscription } from './types';

type Charges = Pick<Subscription, 'prepaidUntil' | 'monthlyRecurrenceDay'>;

/** Whether the member pays nothing for at least another month. */
export function isSubscriptionPrepaid(charges: Charges): boolean {
  if (!charges.prepaidUntil || !charges.monthlyRecurrenceDay) return false;
  return startOfToday() <= addMonths(chargeDay(`${charges.prepaidUntil}-01T00:00`, charges), -1);
}

/** In milliseconds: a slow connection must not make anybody pay who was not asked. */
const LONGEST_REQUEST = 30_000;

/** Whether a member who comes back now pays nothing today: what they have paid for goes on. */
export function isReturnFree(membership: Subscription): boolean {
  const { pausedAt, pausedUntil, cancelledFrom, monthlyRecurrenceDay } = membership;
  const now = Date.now() + LONGEST_REQUEST;
  // Months that were paid ahead come before the end.
  if (!pausedAt) return !cancelledFrom || toDate(cancelledFrom).getTime() > now;
  const end = toDate(pausedAt).getTime();
  // Who leaves as the paid months end has none left.
  const charge = nextCharge({ monthlyRecurrenceDay }, end - 1);
  return !pausedUntil && now < end + FREE_RETURN && Number(charge) > now;
}

/** When the member pays next, as text; undefined for a membership that is not charged by the month. */
export function getNextChargeDate(charges: Charges): string | undefined {
  const date = nextCharge(charges);
  return date && formatDate(date);
}

export const subscriptionNextChargeDaySelector = (state: RootState) =>
  getNextChargeDate(subscriptionSelector(state));

/** The coming recurrence day, whatever is paid already: "May 15th", "15 mei". */
export function subscriptionRecurrenceDayAndMonth(state: RootState): string {
  const { monthlyRecurrenceDay } = subscriptionSelector(state);
  const date = nextCharge({ monthlyRecurrenceDay });
  return date ? formatDate(date, 'MMMM Do') : '';
}
