/*
 * Runs the start of monitoring under different build settings and reads the event log to see which
 * watchers were called, and in what order.
 */
import { device } from '@/platform/device';
import { eventLog } from '@/platform/watchers/eventLog';
import { handleSentryInit } from './monitoring';

beforeEach(() => eventLog.clear());

test.each([
  ['debug', 'android', 'staging-android'],
  ['prod', 'android', 'production-android'],
  ['debug', 'ios', 'staging-ios'],
] as const)('a %s build on %s reports to %s', (FOTELLA_VARIANT, os, environment) => {
  window.FOTELLA_CONFIG = { FOTELLA_VARIANT, ADJUST_APP_TOKEN: 'token' };
  jest.replaceProperty(device, 'os', os);
  // With attribution already created, init must be the only entry: toMatchObject also compares the
  // array's length.
  handleSentryInit({ attributionCreated: true });
  expect(eventLog.entries()).toMatchObject([{ watcher: 'monitoring', call: 'init', data: { environment } }]);
});

test('attribution is created where the start has not done so, and nothing at all without its token', () => {
  window.FOTELLA_CONFIG = { ADJUST_APP_TOKEN: 'token' };
  handleSentryInit({ attributionCreated: false });
  expect(eventLog.entries().map(({ call }) => call)).toEqual(['create', 'init']);

  // The first half left two entries, which would hide whether the second adds nothing.
  eventLog.clear();
  window.FOTELLA_CONFIG = {};
  handleSentryInit({ attributionCreated: false });
  expect(eventLog.entries()).toEqual([]);
});
