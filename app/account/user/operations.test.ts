import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { startBackend, type TestBackend } from '../../../backend/testing';
import * as operations from './operations';

let backend: TestBackend;

const user = () => store.getState().user;
const toasts = () => store.getState().toasts.toasts.map(({ message }) => message);

beforeAll(async () => {
  backend = await startBackend();
});

afterAll(() => backend.stop());

async function signInAs(email: string) {
  await backend.addMember({ email, password: 'secret1', name: 'Anna', countryCode: 'FR' });
  await auth.signInWithPassword(email, 'secret1');
  await store.dispatch(operations.getUser());
}

test('a record that cannot be loaded leaves the stored one in place', async () => {
  await signInAs('anna@fotella.test');
  expect(user()).toMatchObject({ userId: auth.current()?.uid, profile: { name: 'Anna', countryCode: 'FR' } });

  await backend.fault({ method: 'GET', path: '/api/users', status: 404, times: 1 });
  await store.dispatch(operations.getUser());
  expect(user().profile).toMatchObject({ name: 'Anna', countryCode: 'FR' });
});

test('an answer that arrives after the sign-out signs nobody in again', async () => {
  await signInAs('ben@fotella.test');
  await backend.fault({ method: 'GET', path: '/api/users', delay: 300, times: 1 });
  const load = store.dispatch(operations.getUser());
  await auth.signOut();
  store.dispatch(operations.signOutUserLite());
  await load;
  expect(user().userId).toBe('');
});

test('a wrong current password and a lost connection are told apart, and neither changes the password', async () => {
  await signInAs('cleo@fotella.test');
  const change = (password: string) =>
    store.dispatch(operations.updateUserAuth({ password, newPassword: 'secret2' }));

  expect(await change('wrong')).toBe(false);
  expect(toasts()).toContain('Current password incorrect!');

  await backend.halt();
  expect(await change('secret1')).toBe(false);
  expect(toasts().at(-1)).not.toBe('Current password incorrect!');
  await backend.restart();

  expect(await change('secret1')).toBe(true);
  await expect(auth.signInWithPassword('cleo@fotella.test', 'secret1')).rejects.toMatchObject({
    code: 'auth/wrong-password',
  });
  expect(store.getState().userInterface.isLoading).toBe(false);
});
