import { i18n } from '../texts/i18n';
import {
  formatDate,
  formatDateFromNow,
  formatDateFromSeconds,
  formatDDMonthYYYY,
  formateRenewalDateOfMonth,
} from './dateTexts';

afterEach(() => jest.useRealTimers());

describe('dates are in the language of the texts, as its country writes them', () => {
  afterEach(() => i18n.changeLanguage('en-UK'));

  test.each([
    ['en-UK', '05 March 2024', 'Mar 05, 2024', 'March 5th', '05-03-2024'],
    ['nl-NL', '5 maart 2024', '5 mrt. 2024', '5 maart', '05-03-2024'],
    ['fr-FR', '5 mars 2024', '5 mars 2024', '5 mars', '05/03/2024'],
    ['de', '5. März 2024', '5. März 2024', '5. März', '05.03.2024'],
    ['es-ES', '5 de marzo de 2024', '5 de mar de 2024', '5 de marzo', '05/03/2024'],
  ])('%s', async (language, ...texts) => {
    await i18n.changeLanguage(language);
    const patterns = [undefined, 'MMM DD, YYYY', 'MMMM Do', 'DD-MM-YYYY'];
    expect(patterns.map((pattern) => formatDate('2024-03-05', pattern))).toEqual(texts);
  });

  test('French counts only the first day of a month', async () => {
    await i18n.changeLanguage('fr-FR');
    const texts = ['2024-03-01', '2024-03-11'].map((day) => [formatDate(day), formatDate(day, 'Do')]);
    expect(texts).toEqual([
      ['1er mars 2024', '1er'],
      ['11 mars 2024', '11'],
    ]);
  });
});

test.each([
  [new Date(2024, 2, 5), 'DD-MM-YYYY', '05-03-2024'],
  [new Date(2024, 2, 5).getTime(), 'MMM DD, YYYY', 'Mar 05, 2024'],
  [String(new Date(2024, 2, 5, 23, 59)), 'MMMM YYYY', 'March 2024'],
  ['2024-03-05', '[DD] YYYY[-]MM', 'DD 2024-03'],
  ['soon', undefined, 'Invalid date'],
])('%p in the pattern %p', (date, pattern, text) => {
  expect(formatDate(date, pattern)).toBe(text);
});

describe('on 30 April 2025', () => {
  const now = new Date(2025, 3, 30, 12);
  const seconds = (...date: [number, number, number]) => new Date(...date, 12).getTime() / 1000;

  beforeEach(() => {
    // Only the date: the store's own timers go on.
    jest.useFakeTimers({ now, doNotFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] });
  });

  test.each([
    [28, '28 April 2025'],
    [30, '30 April 2025'],
    [31, '30 April 2025'],
  ])('a renewal on day %i falls on %s', (day, text) => {
    expect(formateRenewalDateOfMonth(day)).toBe(text);
  });

  test.each([
    ['two days', seconds(2025, 3, 28), '2 days ago'],
    ['nearly two months', seconds(2025, 2, 1), '2 months ago'],
    ['two months', seconds(2025, 1, 28), '28 february 2025'],
    ['a date to come', seconds(2025, 4, 3), 'in 3 days'],
  ])('%s', (_name, time, text) => {
    expect(formatDateFromNow(time)).toBe(text);
  });

  test('no time at all is today', () => {
    expect(formatDateFromSeconds(0)).toBe('30 April 2025');
  });
});

test('only the first of a month gives way to another text', () => {
  expect(formatDDMonthYYYY('2024-03-01', 'from')).toBe('from March 2024');
  expect(formatDDMonthYYYY('2024-03-11', 'from')).toBe('11 March 2024');
});
