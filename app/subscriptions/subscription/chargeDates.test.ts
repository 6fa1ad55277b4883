import { store } from '@/core/store';
import {
  getNextChargeDate,
  isReturnFree,
  isSubscriptionPrepaid,
  subscriptionRecurrenceDayAndMonth,
} from './chargeDates';
import { setSubscription, subscriptionInitialState } from './slice';

const on = (date: string) => jest.useFakeTimers({ now: new Date(`${date}T12:00`) });
afterEach(() => jest.useRealTimers());

test.each([
  ['2025-04-14', 15, undefined, '15 April 2025'],
  ['2025-04-15', 15, undefined, '15 May 2025'],
  ['2025-04-10', 31, undefined, '30 April 2025'],
  ['2025-04-30', 31, undefined, '31 May 2025'],
  ['2025-01-30', 31, '2025-02', '28 February 2025'],
  ['2025-12-31', 1, undefined, '01 January 2026'],
  ['2025-03-02', 15, '2025-08', '15 August 2025'],
  ['2025-07-16', 15, '2025-08', '15 August 2025'],
  ['2025-08-15', 15, '2025-08', '15 September 2025'],
  ['2025-08-14', 15, 'soon', '15 August 2025'],
  ['2025-04-14', 0, undefined, undefined],
])('on %s a member who pays on day %s, prepaid until %s, pays next on %s', (today, day, until, expected) => {
  on(today);
  expect(getNextChargeDate({ monthlyRecurrenceDay: day, prepaidUntil: until })).toBe(expected);
});

test.each([
  ['2025-02-28', 31, '2025-03', true],
  ['2025-03-01', 31, '2025-03', false],
  ['2025-03-01', 31, 'soon', false],
  ['2025-03-01', 0, '2025-08', false],
])('on %s with day %s, prepaid until %s: %s', (today, day, until, expected) => {
  on(today);
  expect(isSubscriptionPrepaid({ monthlyRecurrenceDay: day, prepaidUntil: until })).toBe(expected);
});

test.each([
  ['2025-04-10', 31, 'April 30th'],
  ['2025-04-10', 10, 'May 10th'],
  ['2025-04-10', 0, ''],
])('on %s the membership of day %s says "%s"', (today, monthlyRecurrenceDay, expected) => {
  on(today);
  store.dispatch(setSubscription({ ...subscriptionInitialState, monthlyRecurrenceDay }));
  expect(subscriptionRecurrenceDayAndMonth(store.getState())).toBe(expected);
});

test.each([
  ['while months that were paid ahead last', '12:00', { cancelledFrom: '2025-04-15T12:05' }, true],
  ['after them', '12:00', { cancelledFrom: '2025-04-15T11:55' }, false],
  ['at the very end of them', '00:10', { pausedAt: '2025-04-15T00:00' }, false],
  ['within an hour', '12:00', { pausedAt: '2025-04-15T11:01' }, true],
  ['after an hour', '12:00', { pausedAt: '2025-04-15T11:00' }, false],
  ['when another month has begun', '00:10', { pausedAt: '2025-04-14T23:50' }, false],
  ['out of a pause', '12:00', { pausedAt: '2025-04-15T11:59', pausedUntil: '2025-06-14' }, false],
])('who comes back %s, at %s with %j, pays nothing: %s', (_, time, left, expected) => {
  jest.useFakeTimers({ now: new Date(`2025-04-15T${time}`) });
  expect(isReturnFree({ ...subscriptionInitialState, monthlyRecurrenceDay: 15, ...left })).toBe(expected);
});
