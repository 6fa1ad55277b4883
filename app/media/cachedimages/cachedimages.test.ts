/*
 * Follows one stored image through the real store and a test backend: first copy, unchanged
 * refresh, newer file, then use as a fallback. The steps build on the entry that the earlier ones
 * left in the store.
 */
import { startBackend, type TestBackend } from '@/../backend/testing';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { contents } from '@/platform/files/contents';
import { cacheImage, refreshCachedImage } from './operations';
import { cachedImageFailed, selectCachedImage } from './slice';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('a copy is fetched once, again when the stored image has changed, and in place of a missing one', async () => {
  const { uid } = await auth.signInAnonymously();
  const path = `shared/${uid}/1.jpg`;
  const copy = () => selectCachedImage(store.getState(), path)?.cachedReference ?? '';
  const refresh = () => store.dispatch(refreshCachedImage(path));

  await backend.putFile(path, 'first');
  await Promise.all([refresh(), refresh()]);
  const first = copy();
  await refresh();
  // Each download gets a random file name, so an equal path proves that nothing was fetched again.
  expect(copy()).toBe(first);

  await backend.putFile(path, 'second');
  await refresh();
  expect(await (await contents.read(copy()))?.text()).toBe('second');

  jest.spyOn(console, 'error').mockImplementation();
  // This drops the entry, so the fallback has to be fetched anew.
  store.dispatch(cachedImageFailed({ identifier: path, error: '' }));
  await store.dispatch(cacheImage(`shared/${uid}/gone.jpg`, path));
  expect(await (await contents.read(copy()))?.text()).toBe('second');
});
