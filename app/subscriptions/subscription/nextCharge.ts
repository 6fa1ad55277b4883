import { addMonths } from 'date-fns/addMonths';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { setDate } from 'date-fns/setDate';
import { startOfMonth } from 'date-fns/startOfMonth';
import type { Subscription } from './types';

/** For so many milliseconds a cancellation can be taken back for nothing: the paid month goes on. */
export const FREE_RETURN = 3_600_000;

type Charges = Pick<Subscription, 'prepaidUntil' | 'monthlyRecurrenceDay'>;

/** The beginning of the day in a month on which a member pays: its last one where the month is too short. */
export const chargeDay = (month: Date | number | string, { monthlyRecurrenceDay: day }: Charges) =>
  setDate(startOfMonth(month), Math.min(day, getDaysInMonth(month)));

/**
 * When a member pays next: the app names this day, and the backend keeps to it. Undefined for a membership that is not
 * charged by the month.
 */
export function nextCharge(charges: Charges, now = Date.now()): Date | undefined {
  if (!charges.monthlyRecurrenceDay) return undefined;
  const paidUntil = charges.prepaidUntil ? [`${charges.prepaidUntil}-01T00:00`] : [];
  return [...paidUntil, now, addMonths(now, 1)]
    .map((month) => chargeDay(month, charges))
    .find((day) => day.getTime() > now);
}
