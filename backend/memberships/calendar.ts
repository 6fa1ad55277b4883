import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { setDate } from 'date-fns/setDate';
import { startOfMonth } from 'date-fns/startOfMonth';
import type { Subscription } from '../../app/subscriptions/subscription/types';

/** "YYYY-MM" */
const monthOf = (time: number | Date) => format(time, 'yyyy-MM');

const startOf = (month: string) => new Date(`${month}-01T00:00`);
const laterMonth = (month: string, months: number) => monthOf(addMonths(startOf(month), months));

/** The beginning of the day in a month on which a membership is charged: the last one of a month that is too short. */
const chargeDate = (month: Date | number, { monthlyRecurrenceDay: day }: Subscription) =>
  setDate(startOfMonth(month), Math.min(day, getDaysInMonth(month)));

/** When the next month of a membership begins. */
export function nextMonth(now: number, membership: Subscription): Date {
  const thisMonths = chargeDate(now, membership);
  return thisMonths.getTime() > now ? thisMonths : chargeDate(addMonths(now, 1), membership);
}

/** Months that come after those that are paid. */
export const paidUntil = (membership: Subscription, now: number, months: number) =>
  laterMonth(membership.prepaidUntil ?? monthOf(nextMonth(now, membership)), months);

export const firstPaidUntil = (now: number, months: number) =>
  months ? laterMonth(monthOf(now), months) : undefined;

/** When months that were paid ahead are over; 0 without any. */
export const endOfPaidMonths = (membership: Subscription) =>
  membership.prepaidUntil ? chargeDate(startOf(membership.prepaidUntil), membership).getTime() : 0;
