import { startBackend, type TestBackend } from '@/../backend/testing';
import { auth } from '../auth';
import { documentDb } from '../documentDb';
import { realtimeDb } from '../realtimeDb';
import { NO_CONNECTION } from './request';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

/** What a listener was told, in order; `next` waits for one more than were taken. */
function record<T>() {
  const values: T[] = [];
  let taken = 0;
  let wake = () => {};
  return {
    add: (value: T) => {
      values.push(value);
      wake();
    },
    async next(): Promise<T> {
      while (values.length <= taken) {
        await new Promise<void>((resolve) => {
          wake = resolve;
        });
      }
      taken += 1;
      return values[taken - 1] as T;
    },
    isQuiet: () => values.length === taken,
  };
}

test('a listener gets the first value at once, also null, then real changes only', async () => {
  const { uid } = await auth.signInAnonymously();
  const subscription = record<unknown>();
  const flag = record<unknown>();
  const stops = [
    realtimeDb.listen(`Subscriptions/${uid}`, subscription.add),
    realtimeDb.listen(`/user/${uid}/recordUser`, flag.add),
  ];
  expect(await subscription.next()).toBeNull();
  expect(await flag.next()).toBeNull();

  await realtimeDb.merge(`/user/${uid}`, { recordUser: true });
  expect(await flag.next()).toBe(true);
  expect(await realtimeDb.once(`/user/${uid}`)).toMatchObject({ recordUser: true, metadata: {} });

  // The same value written again is no change: the sign-in buttons write a profile at each one.
  await realtimeDb.merge(`/user/${uid}`, { recordUser: true });
  await backend.write(`tree/Subscriptions/${uid}`, { status: 'active' });
  expect(await subscription.next()).toEqual({ status: 'active' });
  expect(flag.isQuiet()).toBe(true);
  for (const stop of stops) stop();
});

test('live data comes back by itself when the backend restarts, and when the app was in the background', async () => {
  const { uid } = await auth.signInAnonymously();
  const order = record<unknown>();
  const stop = realtimeDb.listen(`PictureOrders/${uid}/1`, order.add);
  expect(await order.next()).toBeNull();
  await backend.restart();
  await backend.write(`tree/PictureOrders/${uid}/1`, { status: 'pending' });
  expect(await order.next()).toEqual({ status: 'pending' });

  const sent = jest.spyOn(WebSocket.prototype, 'send');
  const stopOther = realtimeDb.listen(`PictureOrders/${uid}/2`, () => {});
  // A connection that has died there tells nobody.
  const [connection] = sent.mock.contexts as unknown as { pause(): void; resume(): void }[];
  connection?.pause();
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  }
  await backend.write(`tree/PictureOrders/${uid}/1`, { status: 'fulfilled' });
  expect(await order.next()).toEqual({ status: 'fulfilled' });
  connection?.resume();
  stopOther();
  stop();
});

test('a member follows own notifications, newest first, and after a change of member the new one', async () => {
  const first = await auth.signInAnonymously();
  const write = (id: string, userId: string, createdAt: number) =>
    backend.write(`documents/notifications/${id}`, { userId, createdAt });
  await write('old', first.uid, 1);
  await write('foreign', 'somebody', 2);

  const seen = record<string[]>();
  const listen = (uid: string) =>
    documentDb.listenQuery(
      { collection: 'notifications', where: ['userId', '==', uid], orderBy: 'createdAt', direction: 'desc' },
      ({ docs }) => seen.add(docs.map(({ id }) => id)),
      (reason) => seen.add([reason.message]),
    );
  listen(first.uid);
  expect(await seen.next()).toEqual(['old']);
  await write('new', first.uid, 3);
  expect(await seen.next()).toEqual(['new', 'old']);

  await auth.signOut();
  const second = await auth.signInAnonymously();
  expect(await seen.next()).toEqual(['permission-denied']);
  const stopQuery = listen(second.uid);
  expect(await seen.next()).toEqual([]);
  // A drafts document that nobody has written yet.
  const draft = record<unknown>();
  const stop = documentDb.listenDoc(`drafts/${second.uid}`, draft.add);
  expect(await draft.next()).toBeUndefined();
  stop();
  stopQuery();
});

test('a token that the services refuse is renewed, and without a connection the member is told so', async () => {
  const { uid } = await auth.signInAnonymously();
  await backend.setWaits({ clockAhead: 2 * 3_600_000 });
  expect(await realtimeDb.once(`/user/${uid}`)).not.toBeNull();

  await backend.setWaits({ clockAhead: 0, idToken: 1 });
  await auth.reload();
  await backend.halt();
  await expect(realtimeDb.once(`/user/${uid}`)).rejects.toMatchObject({ code: NO_CONNECTION });
  await backend.restart();
});

test("everybody reads what is shared, nobody what is another member's", async () => {
  await backend.write('tree/ProductCategories', { prints: { title: 'Prints' } });
  await backend.write('documents/appSettings/links', { 'review-ios': 'https://x.test' });
  await auth.signOut();
  expect(await realtimeDb.once('ProductCategories')).toEqual({ prints: { title: 'Prints' } });
  expect(await documentDb.readCollection('appSettings')).toContainEqual({
    id: 'links',
    data: { 'review-ios': 'https://x.test' },
  });

  const { uid } = await auth.signInAnonymously();
  const refused: Record<string, () => Promise<unknown>> = {
    'the whole tree': () => realtimeDb.once('/'),
    "another member's node": () => realtimeDb.once('/user/somebody'),
    'an empty member id': () => realtimeDb.once('/user//'),
    "writing another member's node": () => realtimeDb.merge('/user/somebody', { isAdmin: true }),
    'writing a shared node': () => realtimeDb.merge('/ProductCategories', {}),
    'writing the own subscription': () => realtimeDb.merge(`/Subscriptions/${uid}`, { status: 'active' }),
    'all notifications': () => documentDb.readCollection('notifications'),
  };
  for (const [what, work] of Object.entries(refused)) {
    const outcome = await work().then(
      () => 'allowed',
      (error) => error.message,
    );
    expect([what, outcome]).toEqual([what, 'permission-denied']);
  }
});
