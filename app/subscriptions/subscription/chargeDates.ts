import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { getDate } from 'date-fns/getDate';
import { startOfToday } from 'date-fns/startOfToday';
import { formatDate } from '@/core/dates/dateTexts';
import { textLanguage } from '@/core/dates/language';
import {
  addMonths2Period,
  date2YYYYMMDDFormat,
  daysInMonth,
  getCurrentPeriod,
  getTimestampFromDay,
  pad,
} from '@/core/dates/months';
import { toDate } from '@/core/dates/toDate';
import type { RootState } from '@/core/store/types';
import { subscriptionRecurrenceDaySelector, subscriptionSelector } from './slice';
import type { Subscription } from './types';

type Charges = Pick<Subscription, 'prepaidUntil' | 'monthlyRecurrenceDay'>;

/** The month after this one. */
export const getNextPeriod = () => addMonths2Period(getCurrentPeriod(), 1);

/** The day in a month as "YYYY-MM-DD"; the last one of a month that is too short. */
export const dateIn = (period: string, day: number) => `${period}-${pad(Math.min(day, daysInMonth(period)))}`;

/** Whether the member pays nothing for at least another month. */
export function isSubscriptionPrepaid({ prepaidUntil, monthlyRecurrenceDay }: Charges): boolean {
  if (!prepaidUntil || !monthlyRecurrenceDay) return false;
  const nextCharge = toDate(dateIn(prepaidUntil, monthlyRecurrenceDay));
  return startOfToday() <= addMonths(nextCharge, -1);
}

function chargePeriod(charges: Charges): string {
  if (charges.prepaidUntil && isSubscriptionPrepaid(charges)) return charges.prepaidUntil;
  const thisMonths = date2YYYYMMDDFormat(getTimestampFromDay(charges.monthlyRecurrenceDay));
  return date2YYYYMMDDFormat() >= thisMonths ? getNextPeriod() : getCurrentPeriod();
}

/** When the member pays next, as text; undefined for a membership that is not charged by the month. */
export function getNextChargeDate(charges: Charges): string | undefined {
  const { monthlyRecurrenceDay } = charges;
  return monthlyRecurrenceDay ? formatDate(dateIn(chargePeriod(charges), monthlyRecurrenceDay)) : undefined;
}

export const subscriptionNextChargeDaySelector = (state: RootState) =>
  getNextChargeDate(subscriptionSelector(state));

/** The coming recurrence day: "May 15th", "15 mei". A day that this month lacks runs on into the next one. */
export function subscriptionRecurrenceDayAndMonth(state: RootState): string {
  const day = subscriptionRecurrenceDaySelector(state);
  if (!day) return '';
  const date = getTimestampFromDay(day);
  const locale = textLanguage();
  const pattern = locale.code.startsWith('en') ? 'MMMM do' : 'd MMMM';
  return format(day > getDate(new Date()) ? date : addMonths(date, 1), pattern, { locale });
}
