import { startBackend, type TestBackend } from '@/../backend/testing';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { getPersonalCouponCode } from './operations';
import { selectCouponCode } from './slice';

const code = () => selectCouponCode(store.getState());

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('a code stays when it cannot be loaded again, and never becomes that of another member', async () => {
  await auth.signInAnonymously();
  await store.dispatch(getPersonalCouponCode());
  const own = code();
  expect(own).toMatch(/^FRIEND-/);

  await backend.fault({ path: '/mgmIncentives/', status: 403 });
  await expect(store.dispatch(getPersonalCouponCode())).rejects.toThrow();
  expect(code()).toBe(own);

  await auth.signOut();
  await auth.signInAnonymously();
  await backend.fault({ path: '/mgmIncentives/', delay: 300 });
  const late = store.dispatch(getPersonalCouponCode());
  await auth.signOut();
  await expect(late).rejects.toThrow(Abandoned);
  expect(code()).toBe(own);
});
