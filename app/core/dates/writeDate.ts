import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import type { Locale } from 'date-fns/locale';
import { type DateInput, toDate } from './toDate';

const tokens: Record<string, string> = {
  DD: 'dd',
  Do: 'do',
  MM: 'MM',
  MMM: 'MMM',
  MMMM: 'MMMM',
  YYYY: 'yyyy',
};

/** In a pattern DD, Do ("5th"), MM, MMM, MMMM and YYYY are parts of the date; all else, and what [brackets] hold, stays. */
export function writeDate(input: DateInput, pattern: string, locale?: Locale): string {
  const date = toDate(input);
  if (!isValid(date)) return 'Invalid date';
  return pattern.replace(
    /\[(.*?)\]|DD|Do|MMMM|MMM|MM|YYYY/g,
    (token, literal?: string) => literal ?? format(date, tokens[token] ?? token, { locale }),
  );
}
