import { addMonths } from 'date-fns/addMonths';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { setDate } from 'date-fns/setDate';
import { type DateInput, toDate } from './toDate';
import { writeDate } from './writeDate';

const LONGEST_MONTH = 31;

/** A period is a month as text, "2024-03". */
export const getCurrentPeriod = (date: DateInput = new Date()) => writeDate(date, 'YYYY-MM');
export const getPeriod = () => getCurrentPeriod();
export const addMonths2Period = (period: string, months: number) =>
  getCurrentPeriod(addMonths(toDate(period), months));

export const date2YYYYMMDDFormat = (date: DateInput = new Date()) => writeDate(date, 'YYYY-MM-DD');
export const addMonths2Date = (date: DateInput, months: number) =>
  date2YYYYMMDDFormat(addMonths(toDate(date), months));

export const daysInMonth = (date: DateInput = new Date()) => getDaysInMonth(toDate(date));

/** A day that this month lacks runs on into the next one. */
export const getTimestampFromDay = (day: number) => setDate(new Date(), day).getTime();

/** The first date after the given one that has this day of the month; months without it are skipped. */
export function getNextDayOfMonth(from: DateInput, day: number): Date {
  const date = toDate(from);
  const wanted = Math.min(day, LONGEST_MONTH);
  let next = date.getDate() < wanted ? date : addMonths(date, 1);
  while (getDaysInMonth(next) < wanted) next = addMonths(next, 1);
  return setDate(next, wanted);
}

export const pad = (value: number) => (value < 10 ? `0${value}` : value);
