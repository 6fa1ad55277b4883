import { delay } from '@/core/device/delay';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { startBackend, type TestBackend } from '../../../backend/testing';
import * as operations from './operations';
import { logoutUser, setUser, updateUser } from './slice';
import type { UserProfileData } from './types';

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

describe('a record that was read is completed with what is known here', () => {
  const lotte = { name: 'Lotte', surname: 'de Wit' };
  const atFirst = { ...lotte, countryCode: 'BE', languageCode: 'fr' };
  const changed = { name: 'Charlotte', surname: 'Wit', countryCode: 'FR', languageCode: 'nl' };

  test.each<[string, Partial<UserProfileData> | null, object]>([
    ['a new member gets a first profile', null, atFirst],
    ['what the member has changed stays', changed, changed],
    ['only empty fields are filled', { ...changed, surname: '' }, { ...changed, surname: 'de Wit' }],
  ])('%s', async (_, profile, expected) => {
    jest.spyOn(navigator, 'languages', 'get').mockReturnValue(['fr-BE']);
    await auth.signOut();
    store.dispatch(logoutUser());
    const { uid } = await auth.signInAnonymously();
    // The names are told while the record cannot be read: they wait for it, and nothing is written over it.
    await backend.write(`tree/user/${uid}/profile`, profile);
    await backend.fault({ method: 'GET', path: `/users/${uid}`, status: 404 });
    expect(await store.dispatch(operations.getUser())).toBe(false);
    store.dispatch(updateUser(lotte));
    expect(await backend.read(`tree/user/${uid}/profile`)).toEqual(profile);

    expect(await store.dispatch(operations.getUser())).toBe(true);
    expect(await backend.read(`tree/user/${uid}/profile`)).toMatchObject(expected);
    expect(user().profile).toMatchObject(expected);
  });
});

test('a record that cannot be loaded leaves the stored one in place, or the address of the account', async () => {
  const email = 'anna@fotella.test';
  await backend.fault({ method: 'GET', path: '/api/users', status: 404, times: 1 });
  await signInAs(email);
  expect(user().profile.email).toBe(email);
  await store.dispatch(operations.getUser());
  expect(user()).toMatchObject({ userId: auth.current()?.uid, profile: { name: 'Anna', countryCode: 'FR' } });

  // As after a storage that has lost this field.
  store.dispatch(setUser({ userId: '' }));
  await backend.fault({ method: 'GET', path: '/api/users', status: 404, times: 1 });
  await store.dispatch(operations.getUser());
  expect(user()).toMatchObject({ userId: auth.current()?.uid, profile: { name: 'Anna', countryCode: 'FR' } });
});

test('what is saved while the record is on its way stays, the first address too', async () => {
  await signInAs('eva@fotella.test');
  await backend.fault({ method: 'GET', path: '/api/users', answerDelay: 300 });
  const load = store.dispatch(operations.getUser());
  await delay(100);
  await store.dispatch(operations.updateUserMetadata({ activeAddress: 'a1' }));
  await load;
  expect(user().metadata.activeAddress).toBe('a1');

  await backend.fault({ method: 'GET', path: '/api/users', answerDelay: 300 });
  const nextLoad = store.dispatch(operations.getUser());
  await delay(100);
  await store.dispatch(operations.updateUserProfile({ name: 'Eva' }));
  await nextLoad;
  expect(user().profile.name).toBe('Eva');
});

test('an answer that arrives after the sign-out signs nobody in again', async () => {
  await signInAs('ben@fotella.test');
  await backend.fault({ method: 'GET', path: '/api/users', delay: 300, times: 1 });
  const load = store.dispatch(operations.getUser());
  await auth.signOut();
  store.dispatch(logoutUser());
  await load;
  expect(user().userId).toBe('');
});

test('a wrong current password and a lost connection are told apart, and neither changes the password', async () => {
  await signInAs('cleo@fotella.test');
  const change = (password: string) =>
    store.dispatch(operations.updateUserAuth({ password, newPassword: 'secret2' }));

  expect(await change('wrong')).toBe('wrongPassword');
  expect(toasts()).toContain(operations.wrongPasswordText());

  await backend.halt();
  expect(await change('secret1')).toBe('failed');
  expect(toasts().at(-1)).not.toBe(operations.wrongPasswordText());
  await backend.restart();

  expect(await change('secret1')).toBe('changed');
  await expect(auth.signInWithPassword('cleo@fotella.test', 'secret1')).rejects.toMatchObject({
    code: 'auth/wrong-password',
  });
  expect(store.getState().userInterface.isLoading).toBe(false);
});

test.each([
  ['has heard of it', 'dora', () => store.dispatch(operations.getUser())],
  ['has not', 'dina', () => {}],
])(
  'the password can be changed after the address was, elsewhere, on a phone that %s',
  async (_, name, hear) => {
    await signInAs(`${name}@fotella.test`);
    const { uid, idToken } = auth.current()!;
    await fetch(`${backend.url}/api/users/${uid}/change-email`, {
      method: 'POST',
      headers: { authorization: `Bearer ${await idToken()}`, 'Content-Type': 'application/json' },
      body: JSON.stringify({ email: `${name}.new@fotella.test` }),
    });
    await hear();
    expect(
      await store.dispatch(operations.updateUserAuth({ password: 'secret1', newPassword: 'secret2' })),
    ).toBe('changed');
  },
);

test('what a member wants to hear of is kept by the service', async () => {
  await signInAs('choosy@fotella.test');
  await store.dispatch(operations.updateUserOptIn({ optinMarketing: true }));
  expect(await backend.read(`tree/user/${user().userId}/optin`)).toMatchObject({ optinMarketing: true });
});
