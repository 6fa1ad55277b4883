import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { chargeDay, nextCharge } from '../../app/subscriptions/subscription/nextCharge';
import type { Subscription } from '../../app/subscriptions/subscription/types';

/** "YYYY-MM" */
const monthOf = (time: number | Date) => format(time, 'yyyy-MM');

const startOf = (month: string) => new Date(`${month}-01T00:00`);
const laterMonth = (month: string, months: number) => monthOf(addMonths(startOf(month), months));

/** When the next month of a membership begins, paid or not. */
export const nextMonth = (now: number, { monthlyRecurrenceDay }: Subscription) =>
  nextCharge({ monthlyRecurrenceDay }, now) ?? addMonths(now, 1);

/** Months that come after those that are paid. */
export const paidUntil = (membership: Subscription, now: number, months: number) =>
  laterMonth(membership.prepaidUntil ?? monthOf(nextMonth(now, membership)), months);

export const firstPaidUntil = (now: number, months: number) =>
  months ? laterMonth(monthOf(now), months) : undefined;

/** When months that were paid ahead are over; 0 without any. */
export const endOfPaidMonths = (membership: Subscription) =>
  membership.prepaidUntil ? chargeDay(startOf(membership.prepaidUntil), membership).getTime() : 0;
