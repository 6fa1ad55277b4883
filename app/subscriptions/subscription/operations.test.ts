import { startBackend, type TestBackend } from '@/../backend/testing';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { getSubscriptions } from '../subscriptions/operations';
import {
  getActualSubscriptionStatus,
  getReactivationDate,
  getUserSubscription,
  refreshUserSubscription,
  setUserSubscription,
} from './operations';
import { subscriptionInitialState, subscriptionSelector } from './slice';

const DAY = 86_400_000;
const membership = { ...subscriptionInitialState, packageId: '2', status: 'active' };
const stored = () => subscriptionSelector(store.getState());

let backend: TestBackend;
let uid: string;

beforeAll(async () => {
  backend = await startBackend();
  ({ uid } = await auth.signInAnonymously());
});
afterAll(() => backend.stop());

test('a record is stored with what its planned changes make of it', async () => {
  const triggerAt = Date.now() + DAY;
  await backend.write(`tree/ScheduledEvents/${uid}`, { end: { event: 'subscription-pause', triggerAt } });
  await store.dispatch(setUserSubscription(membership));
  expect(stored()).toMatchObject({ packageId: '2', actualStatus: 'churned', cancelledFrom: triggerAt });
});

test('a slow answer does not bring back an earlier record', async () => {
  await backend.fault({ path: '/eventSchedules/', delay: 500 });
  await Promise.all([
    store.dispatch(setUserSubscription(membership)),
    store.dispatch(setUserSubscription({ ...membership, packageId: '7' })),
  ]);
  expect(stored().packageId).toBe('7');
});

test('a slow read does not replace what has changed since', async () => {
  await backend.write(`tree/Subscriptions/${uid}`, { ...membership, packageId: '2' });
  await backend.fault({ path: '/tree/Subscriptions', delay: 500 });
  await backend.fault({ path: '/api/subscriptions/', delay: 500 });
  const reads = [store.dispatch(refreshUserSubscription()), store.dispatch(getUserSubscription())];
  await store.dispatch(setUserSubscription({ ...membership, packageId: '9' }));
  await Promise.all(reads);
  expect(stored().packageId).toBe('9');
});

test('a paused member counts as gone only until the planned return can be read', async () => {
  const activation = { event: 'subscription-activate', triggerAt: Date.now() + DAY };
  await backend.write(`tree/ScheduledEvents/${uid}`, { activation });
  await backend.fault({ path: '/eventSchedules/', status: 403 });
  await store.dispatch(setUserSubscription({ ...membership, status: 'paused' }));
  expect(stored().actualStatus).toBe('churned');
  await store.dispatch(getActualSubscriptionStatus());
  expect(stored().actualStatus).toBe('paused');
});

test('a planned end that could not be read is known again, with its day', async () => {
  const triggerAt = Date.now() + DAY;
  await backend.write(`tree/ScheduledEvents/${uid}`, { end: { event: 'subscription-pause', triggerAt } });
  await backend.fault({ path: '/eventSchedules/', status: 403 });
  await store.dispatch(setUserSubscription(membership));
  expect(stored().actualStatus).toBe('active');
  await store.dispatch(getActualSubscriptionStatus());
  expect(stored()).toMatchObject({ actualStatus: 'churned', cancelledFrom: triggerAt });
});

test('a membership stays known when it cannot be read', async () => {
  await backend.write(`tree/Subscriptions/${uid}`, { ...membership, packageId: '8' });
  await store.dispatch(refreshUserSubscription());
  await store.dispatch(getSubscriptions());
  expect(stored().packageId).toBe('8');
  expect(store.getState().subscriptions).toMatchObject([{ packageId: '8' }]);

  await backend.halt();
  await store.dispatch(refreshUserSubscription());
  expect(stored().packageId).toBe('8');
  await backend.restart();
});

test('what belongs to another member is not stored', async () => {
  const late = store.dispatch(setUserSubscription({ ...membership, packageId: '9' }));
  await auth.signOut();
  await late;
  expect(stored().packageId).toBe('8');
  await auth.signInAnonymously();
});

test('a membership goes on at a date only when there is exactly one', async () => {
  const events = `tree/ScheduledEvents/${auth.current()?.uid}`;
  const activation = { event: 'subscription-activate', triggerAt: '2030-05-04T10:00:00Z' };
  await backend.write(events, { one: activation });
  expect(await getReactivationDate()).toBe('04 May 2030');
  await backend.write(events, { one: activation, two: activation });
  expect(await getReactivationDate()).toBeUndefined();
});
