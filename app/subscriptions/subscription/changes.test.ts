import { startBackend, type TestBackend } from '@/../backend/testing';
import { delay } from '@/core/device/delay';
import { store } from '@/core/store';
import { until } from '@/core/until';
import { auth } from '@/platform/auth';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { cancelMembership, pauseMembership, resumeMembership } from './changes';
import { subscriptionInitialState, subscriptionSelector } from './slice';

const DAY = 86_400_000;
const stored = () => subscriptionSelector(store.getState());

let backend: TestBackend;
let uid: string;

beforeAll(async () => {
  backend = await startBackend();
  ({ uid } = await auth.signInAnonymously());
});
afterAll(() => backend.stop());

const join = () =>
  backend.write(`tree/Subscriptions/${uid}`, {
    ...subscriptionInitialState,
    userId: uid,
    packageId: '2',
    status: 'active',
    monthlyRecurrenceDay: 5,
  });

test('a change whose answer was lost is done when the record shows it', async () => {
  await join();
  const pause = async (fault: { cutAnswer?: true; status?: number }) => {
    await backend.fault({ path: '/pause', ...fault });
    // The time for another attempt is over.
    jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() - DAY);
    await store.dispatch(pauseMembership({ reason: '', pauseDuration: 60 }));
  };
  await expect(pause({ status: 503 })).rejects.toThrow();
  expect(stored().status).toBe('active');
  await pause({ cutAnswer: true });
  expect(stored().status).toBe('paused');
  // It rests already, but not as the member has chosen now.
  await expect(pause({ status: 503 })).rejects.toThrow();
});

test('what was changed shows, also where no change can be followed live', async () => {
  await join();
  const shows = (status: string) => until(() => stored().status === status, store.subscribe);
  await store.dispatch(cancelMembership({ reason: 'other' }));
  await shows('paused');
  await store.dispatch(resumeMembership());
  await shows('active');

  // Neither the answer comes nor, at first, the record.
  const offline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  await backend.fault({ path: '/pause', cutAnswer: true });
  await backend.fault({ path: '/tree/Subscriptions', status: 503 });
  await expect(store.dispatch(cancelMembership({ reason: 'other' }))).rejects.toThrow();
  offline.mockRestore();
  await shows('paused');
});

test('a pause that was broken off on its way does not end the membership', async () => {
  await join();
  await backend.fault({ path: '/pause', delay: 200 });
  const send = globalThis.fetch;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementationOnce((url, options) => send(url, { ...options, signal: AbortSignal.timeout(50) }));
  await store.dispatch(pauseMembership({ reason: '', pauseDuration: 60 }));
  await delay(300);
  expect(await backend.read(`tree/Subscriptions/${uid}`)).toHaveProperty('pausedUntil');
});

test('what the member chose last counts, however slow the choice before was', async () => {
  await join();
  await backend.fault({ path: '/pause', delay: 300 });
  await Promise.all([
    store.dispatch(cancelMembership({ reason: 'other' })),
    store.dispatch(pauseMembership({ reason: '', pauseDuration: 30 })),
  ]);
  expect(await backend.read(`tree/Subscriptions/${uid}`)).toHaveProperty('pausedUntil');
});

test('one member’s cancellation never ends the next one’s membership', async () => {
  await join();
  await backend.fault({ path: '/pause', delay: 300 });
  const changes = Promise.allSettled([
    store.dispatch(pauseMembership({ reason: '', pauseDuration: 30 })),
    store.dispatch(cancelMembership({ reason: 'other' })),
  ]);
  await auth.signOut();
  ({ uid } = await auth.signInAnonymously());
  await join();
  const abandoned = { status: 'rejected', reason: expect.any(Abandoned) };
  expect(await changes).toEqual([abandoned, abandoned]);
  expect(await backend.read(`tree/Subscriptions/${uid}`)).toHaveProperty('status', 'active');
});
