import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import type { Locale } from 'date-fns/locale';
import { type DateInput, toDate } from './toDate';

const tokens: Record<string, string> = {
  D: 'd',
  DD: 'dd',
  Do: 'do',
  MM: 'MM',
  MMM: 'MMM',
  MMMM: 'MMMM',
  YYYY: 'yyyy',
  'HH:mm': 'HH:mm',
};

/** What stands between the numbers of a date. */
const separators: Record<string, string> = { de: '.', es: '/', fr: '/' };

/** Patterns are English: other languages join the parts their way, and begin with a plain day before a month in words. */
function asWrittenIn({ code }: Locale, pattern: string): string {
  if (code.startsWith('en')) return pattern;
  if (code === 'es' && pattern === 'Do') return 'D';
  if (!pattern.includes('MMM')) return pattern.replaceAll('-', separators[code] ?? '-');
  const joint = code === 'es' && pattern.includes('MMMM') ? ' [de] ' : ' ';
  return pattern
    .replace(/(MMMM?) (DD|Do),?/, '$2 $1')
    .replace(/DD|Do/, code === 'de' ? 'D.' : 'D')
    .replace(/ (?=M|Y)/g, joint);
}

/** French counts only the first day of a month: "le 1er", "le 2". */
const frenchDay = (date: Date) => (date.getDate() === 1 ? '1er' : String(date.getDate()));

/** In a pattern D, Do ("5th"), MM, MMM, MMMM, YYYY and HH:mm are parts of the date; all else, and what [brackets] hold, stays. */
export function writeDate(input: DateInput, pattern: string, locale?: Locale): string {
  const date = toDate(input);
  if (!isValid(date)) return 'Invalid date';
  return (locale ? asWrittenIn(locale, pattern) : pattern).replace(
    /\[(.*?)\]|DD|Do|D|MMMM|MMM|MM|YYYY|HH:mm/g,
    (token, literal?: string) => {
      if (locale?.code === 'fr' && /^Do?$/.test(token)) return frenchDay(date);
      return literal ?? format(date, tokens[token] ?? token, { locale });
    },
  );
}
