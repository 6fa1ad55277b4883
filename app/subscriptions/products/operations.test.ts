import { startBackend, type TestBackend } from '@/../backend/testing';
import { updateUser } from '@/account/user/slice';
import { store } from '@/core/store';
import { getSubscriptions } from './operations';
import { subscriptionsSelector } from './slice';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

const known = () => subscriptionsSelector(store.getState());

test('the packages stay the same until they change, and have the prices of the member', async () => {
  await store.dispatch(getSubscriptions());
  const first = known();
  expect(Object.keys(first ?? {})).toEqual(['2', '3', '4', '5', '7', '8', '9']);
  await store.dispatch(getSubscriptions());
  expect(known()).toBe(first);

  await backend.fault({ path: '/products/', delay: 200 });
  const load = store.dispatch(getSubscriptions());
  store.dispatch(updateUser({ countryCode: 'GB' }));
  expect(known()).toBeUndefined();
  await load;
  expect(known()?.[7]).toMatchObject({ price: 7900, currency: 'GBP' });

  await backend.fault({ path: '/products/', status: 403 });
  await expect(store.dispatch(getSubscriptions())).rejects.toThrow();
  expect(known()?.[7]).toBeDefined();
});
