import {
  addMonths2Date,
  addMonths2Period,
  date2YYYYMMDDFormat,
  daysInMonth,
  getNextDayOfMonth,
  getTimestampFromDay,
} from './months';

test.each([
  ['2025-01-15', 14, '2025-02-14'],
  ['2025-01-15', 15, '2025-02-15'],
  ['2025-01-15', 16, '2025-01-16'],
  ['2025-01-31', 15, '2025-02-15'],
  ['2025-01-31', 31, '2025-03-31'],
  ['2025-02-10', 30, '2025-03-30'],
  ['2024-02-10', 29, '2024-02-29'],
  ['2025-04-30', 31, '2025-05-31'],
  ['2025-12-31', 31, '2026-01-31'],
])('after %s the next day %i is %s', (from, day, next) => {
  expect(date2YYYYMMDDFormat(getNextDayOfMonth(from, day))).toBe(next);
});

test('the next day keeps the time of day', () => {
  expect(getNextDayOfMonth(new Date(2025, 2, 29, 17, 45), 31)).toEqual(new Date(2025, 2, 31, 17, 45));
});

test.each([
  ['2024-01-31', 1, '2024-02-29'],
  ['2025-03-31', -1, '2025-02-28'],
])('%s moved by %i months is %s', (date, months, moved) => {
  expect(addMonths2Date(date, months)).toBe(moved);
});

test('periods cross the year both ways', () => {
  expect([addMonths2Period('2024-12', 1), addMonths2Period('2025-01', -1)]).toEqual(['2025-01', '2024-12']);
});

test('a month’s length follows the leap year', () => {
  expect([daysInMonth('2024-02-10'), daysInMonth('2025-02-10')]).toEqual([29, 28]);
});

test('a day that this month lacks runs on into the next one', () => {
  jest.useFakeTimers({ now: new Date(2025, 3, 10, 8) });
  expect(new Date(getTimestampFromDay(31))).toEqual(new Date(2025, 4, 1, 8));
  jest.useRealTimers();
});
