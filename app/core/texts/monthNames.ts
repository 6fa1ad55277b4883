/*
 * Finds the translated name of a date's month, by its place in a list of keys.
 */
import { i18n } from './i18n';

export const months = [
  'app_common:month_january',
  'app_common:month_february',
  'app_common:month_march',
  'app_common:month_april',
  'app_common:month_may',
  'app_common:month_june',
  'app_common:month_july',
  'app_common:month_august',
  'app_common:month_september',
  'app_common:month_october',
  'app_common:month_november',
  'app_common:month_december',
];

export function getMonthLabelForDate(date: Date) {
  // getMonth counts from 0 in local time, so January is the first key; an invalid date gives an
  // empty key.
  return i18n.t(months[date.getMonth()] ?? '');
}
