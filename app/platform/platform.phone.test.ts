/*
 * Loads the phone form of the platform folders, the store and the start-up, so that a module that
 * fails while loading is noticed here.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Found by their `index.native` file, so a new folder is tested without a change here.
 */
const facilities = readdirSync(__dirname, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => name)
  .filter((name) => readdirSync(join(__dirname, name)).some((file) => file.startsWith('index.native')));

test.each(facilities)('the phone form of %s loads', (name) => {
  expect(Object.keys(require(`./${name}`))).not.toHaveLength(0);
});

test('the store and the start-up load', async () => {
  const { persistor, store } = require('@/core/store') as typeof import('@/core/store');
  await new Promise<void>((restored) => persistor.onRestore(restored));
  expect(store.getState().user.userId).toBe('');
  expect(require('@/core/root/startUp').startUp).toBeInstanceOf(Function);
});
