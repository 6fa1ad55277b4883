import { parseISO } from 'date-fns/parseISO';

/** ISO text, milliseconds, or what `String(date)` gives. */
export type DateInput = Date | number | string;

export function toDate(input: DateInput): Date {
  if (typeof input !== 'string') return new Date(input);
  const date = parseISO(input);
  return Number.isNaN(date.getTime()) ? new Date(input) : date;
}
