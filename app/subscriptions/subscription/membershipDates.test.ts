import { membershipDates } from './membershipDates';
import { subscriptionInitialState } from './slice';
import type { Subscription } from './types';

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-04-10T12:00') }));
afterEach(() => jest.useRealTimers());

const cases: [name: string, membership: Partial<Subscription>, ...lines: string[]][] = [
  ['active', { status: 'active' }, 'Renews 15 April 2025', 'Will be charged on 15-04-2025'],
  [
    'charged on a day that April lacks',
    { status: 'active', monthlyRecurrenceDay: 31 },
    'Renews 30 April 2025',
    'Will be charged on 30-04-2025',
  ],
  [
    'paid ahead',
    { status: 'active', prepaidUntil: '2026-04' },
    'Renews 15 April 2026',
    'Will be charged on 15-04-2026',
  ],
  [
    'paused for a time',
    { status: 'paused', pausedUntil: Date.parse('2025-06-09T10:00'), actualStatus: 'churned' },
    'Paused until 09 June 2025',
    'Will be charged on 09-06-2025',
  ],
  [
    'paused, its end unknown',
    { status: 'paused', actualStatus: 'paused' },
    'Paused until 15 April 2025',
    'Will be charged on 15-04-2025',
  ],
  [
    'cancelled',
    { status: 'paused', actualStatus: 'churned' },
    'This subscription has been cancelled. You can reactivate it at any time.',
  ],
  [
    'cancelled, with months left that were paid',
    { status: 'active', actualStatus: 'churned', prepaidUntil: '2025-08' },
    'Cancelled From 15 August 2025',
  ],
  ['without a day of payment', { status: 'active', monthlyRecurrenceDay: 0 }],
];

test.each(cases)('%s', (_, membership, ...lines) => {
  const record = { ...subscriptionInitialState, monthlyRecurrenceDay: 15, ...membership };
  expect(membershipDates(record)).toEqual(lines);
});
