import { deriveActualStatus } from './actualStatus';
import type { ScheduledEvent } from './types';

const DAY = 86_400_000;
const event = (kind: 'pause' | 'activate', days: number): ScheduledEvent => ({
  event: `subscription-${kind}`,
  triggerAt: Date.now() + days * DAY,
});
const pause = event('pause', 5);
const activation = event('activate', 30);

test.each([
  ['active', [], undefined, { status: 'active', scenario: 6 }],
  ['active', [], '2030-01', { status: 'active', scenario: 5 }],
  ['active', [event('pause', -1)], undefined, { status: 'active', scenario: 6 }],
  [
    'active',
    [pause, event('pause', 9)],
    undefined,
    { status: 'churned', scenario: 1, cancelledFrom: pause.triggerAt },
  ],
  ['active', [activation, pause], undefined, { status: 'paused', scenario: 2 }],
  ['active', [activation], undefined, { scenario: 0 }],
  ['paused', [], undefined, { status: 'churned', scenario: 3 }],
  ['paused', [event('activate', -1)], undefined, { status: 'churned', scenario: 3 }],
  ['paused', [activation], undefined, { status: 'paused', scenario: 4 }],
  ['paused', [activation, pause], undefined, { scenario: 0 }],
  ['blocked', [], undefined, { scenario: 0 }],
])('%s with the plans %j, prepaid until %s', (status, events, prepaidUntil, expected) => {
  expect(deriveActualStatus({ status, prepaidUntil }, events)).toEqual(expected);
});

test('nobody is a member without a record', () => {
  expect(deriveActualStatus(null, [activation])).toEqual({ scenario: 0 });
});
