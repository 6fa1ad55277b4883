import { formatDistance } from 'date-fns/formatDistance';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { setDate } from 'date-fns/setDate';
import { subMonths } from 'date-fns/subMonths';
import { dateLanguage } from './language';
import { type DateInput, toDate } from './toDate';
import { writeDate } from './writeDate';

/** `pattern` is made of DD, MM, MMM, MMMM, YYYY, HH:mm and texts that stand for themselves, in the English order. */
export const formatDate = (date: DateInput, pattern = 'DD MMMM YYYY') =>
  writeDate(date, pattern, dateLanguage());

export const date2DDMMMMYYYYFormat = (date: DateInput = new Date()) => formatDate(date);

/** With another text in place of a leading "01". */
export const formatDDMonthYYYY = (date?: DateInput, first: string | number = '') =>
  date2DDMMMMYYYYFormat(date).replace(/^0?1(?=\.? )/, () => String(first));

/** Today for 0 or none. */
export const formatDateFromSeconds = (seconds?: number) => formatDate(seconds ? seconds * 1000 : new Date());

/** "2 days ago"; the date itself when that was two months ago or longer. */
export function formatDateFromNow(seconds: number): string {
  const date = toDate(seconds * 1000);
  const now = new Date();
  return date > subMonths(now, 2)
    ? formatDistance(date, now, { addSuffix: true, locale: dateLanguage() })
    : formatDate(date).toLowerCase();
}

/** The given day of this month; in a month that lacks it the last one. */
export function formateRenewalDateOfMonth(day: number, pattern?: string): string {
  const now = new Date();
  return formatDate(setDate(now, Math.min(day, getDaysInMonth(now))), pattern);
}

/** "5th March 2024", within a text of the app. */
export const dayOnDevice = (date: DateInput) => writeDate(date, 'Do MMMM YYYY', dateLanguage());
