import { waitFor } from '@testing-library/dom';
import { startBackend, type TestBackend } from '@/../backend/testing';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { clearAllNotifications, getNotificationsForUser, markAllNotificationsAsRead } from './operations';
import { selectNotifications } from './slice';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('all notifications are read, and then gone, on this device and everywhere', async () => {
  const { uid } = await auth.signInAnonymously();
  for (const id of ['first', 'second']) {
    await backend.write(`documents/notifications/${id}`, { userId: uid, status: 'pending', createdAt: 1 });
  }
  const statuses = () => selectNotifications(store.getState()).map(({ status }) => status);
  const stored = async () =>
    Object.values(await backend.read<Record<string, object>>('tables/documents/notifications'));
  const stop = store.dispatch(getNotificationsForUser());
  await waitFor(() => expect(statuses()).toHaveLength(2));

  const read = { status: 'fulfilled' };
  store.dispatch(markAllNotificationsAsRead());
  expect(statuses()).toEqual(['fulfilled', 'fulfilled']);
  await waitFor(async () => expect(await stored()).toMatchObject([read, read]));

  store.dispatch(clearAllNotifications());
  expect(statuses()).toEqual([]);
  await waitFor(async () => expect(await stored()).toEqual([]));
  stop();
});
