import { startBackend, type TestBackend } from '@/../backend/testing';
import type { UserProfileData } from '@/account/user/types';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { completeProfile } from './memberProfile';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(['fr-BE']);
});
afterAll(() => backend.stop());

const lotte = { name: 'Lotte', surname: 'de Wit' };
const atFirst = { ...lotte, countryCode: 'BE', languageCode: 'fr' };
const changed = { name: 'Charlotte', surname: 'Wit', countryCode: 'FR', languageCode: 'nl' };

test.each<[string, Partial<UserProfileData> | null, object, object]>([
  ['a new member gets a first profile', null, lotte, atFirst],
  ['what the member has changed stays', changed, lotte, changed],
  ['only empty fields are filled', { ...changed, surname: '' }, lotte, { ...changed, surname: 'de Wit' }],
  ['names that are not told take none away', changed, {}, changed],
])('%s', async (_, stored, person, expected) => {
  await auth.signOut();
  const { uid } = await auth.signInAnonymously();
  await backend.write(`tree/user/${uid}/profile`, stored);
  await store.dispatch(completeProfile(person));
  expect(await backend.read(`tree/user/${uid}/profile`)).toMatchObject(expected);
});

test('nothing is written over a record that cannot be read', async () => {
  await auth.signOut();
  const { uid } = await auth.signInAnonymously();
  await backend.fault({ method: 'GET', path: `/users/${uid}`, status: 404 });
  await store.dispatch(completeProfile(lotte));
  expect(await backend.read(`tree/user/${uid}/profile`)).toBeNull();
});
