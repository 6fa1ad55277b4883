/*
 * Sends events through the real tracker and compares what the watchers, customer messaging and the
 * screen receive. The watchers' calls are read from the event log, the relayed ones from the spied
 * fetch requests to a test backend. Both records are emptied before each test, while the signed-in
 * member and the store stay for the whole run.
 */
import { waitFor } from '@testing-library/react';
import { startBackend, type TestBackend } from '@/../backend/testing';
import { getToasts } from '@/components/toasts/slice';
import { getFirebaseToken } from '@/core/device/pushToken';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { permissions } from '@/platform/permissions';
import { eventLog } from '@/platform/watchers/eventLog';
import { toggleDebugMode } from './debugMode';
import { setUserId } from './identity';
import { trackEvent, trackPurchaseEvent, trackScreenChange } from './tracker';

let backend: TestBackend;
const robin = { email: 'robin@fotella.test', password: 'photos4ever' };
/**
 * No replacement is given, so requests still go out to the test backend and are merely recorded.
 */
const requests = jest.spyOn(globalThis, 'fetch');

/** What customer messaging was told by one of its routes. */
const relayed = (route: string) =>
  requests.mock.calls
    .filter(([url]) => String(url).endsWith(`/${route}`))
    .map(([, request]) => JSON.parse(String(request?.body)));

const told = (watcher: string) =>
  eventLog
    .entries()
    .filter((entry) => entry.watcher === watcher)
    .map(({ call, data }) => [call, data]);

beforeAll(async () => {
  backend = await startBackend();
  await backend.addMember(robin);
  await auth.signInWithPassword(robin.email, robin.password);
});
afterAll(() => backend.stop());
beforeEach(() => {
  eventLog.clear();
  requests.mockClear();
});

const long = 'cancelled_subscription_success_reactivate_selected';

// The attribution token is looked up by the untouched name, so 'view_cart' has one and 'view cart'
// has none, though both become 'view_cart' for analytics. Forty letters pass without a report; the
// 50 of `long` are cut to 40 for analytics and reported in full.
test.each([
  ['updateProfile', 'updateprofile', [], []],
  ['view_cart', 'view_cart', ['zz20ww'], []],
  ['view cart', 'view_cart', [], []],
  ['a'.repeat(40), 'a'.repeat(40), [], []],
  [long, 'cancelled_subscription_success_reactivat', [], [`Error: Event name too long - ${long}`]],
])('%s reaches every watcher once, in its own form', async (name, analyticsName, tokens, reports) => {
  trackEvent(name, { version: 2 });
  expect(told('analytics')).toEqual([[analyticsName, { version: 2 }]]);
  expect(told('attribution')).toEqual(tokens.map((token) => ['event', { token }]));
  expect(told('monitoring')).toEqual(reports.map((message) => ['capture', { level: 'info', message }]));
  // The relay is not awaited by trackEvent, hence the waiting here. The event's own version 2 must
  // win over the sender's.
  await waitFor(() =>
    expect(relayed('track')).toEqual([
      expect.objectContaining({ name, data: { appName: 'fotella', os: 'android', version: 2 } }),
    ]),
  );
});

test('a change of screen is a page view and a breadcrumb, but no event', async () => {
  trackScreenChange('Cart');
  await waitFor(() => expect(relayed('trackPageView')).toMatchObject([{ url: 'Cart', buildNumber: '1' }]));
  expect(told('monitoring')).toMatchObject([['breadcrumb', { message: 'Cart' }]]);
  expect(told('analytics')).toEqual([]);
});

test('a purchase counts its revenue', async () => {
  const purchase = { currency: 'EUR', value: 1250, items: [], transaction_id: '7' };
  // Awaited, because attribution is told only after the analytics call has settled.
  await trackPurchaseEvent(purchase);
  expect(told('analytics')).toEqual([['purchase', purchase]]);
  expect(told('attribution')).toEqual([
    ['event', { token: 'zz17tt', revenue: 1250, currency: 'EUR', transactionId: '7' }],
  ]);
});

test('debug builds show each event on the screen while the switch is on', async () => {
  trackEvent('not shown');
  // Awaited so that the next event reads the new value.
  await toggleDebugMode(true);
  trackEvent('view cart');
  await waitFor(() =>
    expect(getToasts(store.getState())).toMatchObject([{ message: 'view cart', expiry: 3000 }]),
  );
  // The switch outlives this test in the key-value store, so it is turned off again for the tests
  // that follow.
  await toggleDebugMode(false);
});

test('the device is registered once push messages are allowed, and no secret is written down', async () => {
  await getFirebaseToken();
  expect(relayed('device')).toEqual([]);

  await permissions.requestNotifications(['alert']);
  await setUserId();
  await getFirebaseToken();
  await waitFor(() => expect(relayed('device')).toHaveLength(1));
  // The entry names the call but carries no token.
  expect(told('attribution')).toEqual([['setPushToken', undefined]]);

  const written = JSON.stringify(eventLog.entries());
  for (const secret of [relayed('device')[0].deviceId, await auth.current()?.idToken(), robin.password]) {
    expect(written).not.toContain(secret);
  }
});
