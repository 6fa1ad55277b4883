import { startBackend, type TestBackend } from '@/../backend/testing';
import { auth } from '.';
import { createAuth, type KeptSession, type SessionStore } from './client';

let backend: TestBackend;
const robin = { email: 'robin@fotella.test', password: 'photos4ever' };
const anna = { email: 'anna@fotella.test', password: 'prints4ever' };

beforeAll(async () => {
  backend = await startBackend();
  await backend.addMember(robin);
  await backend.addMember(anna);
});
afterAll(() => backend.stop());
afterEach(() => auth.signOut());

/** A second app on the same device: what it finds at its start, what it hears later. */
function secondApp() {
  const key = 'fotella.session';
  const read = () => JSON.parse(localStorage.getItem(key) ?? 'null') as KeptSession | null;
  const store: SessionStore = {
    read,
    write: (session) => localStorage.setItem(key, JSON.stringify(session)),
  };
  return createAuth(store);
}

const codeOf = (work: Promise<unknown>) =>
  work.then(
    () => 'no failure',
    (error) => error.code,
  );

test('a member is known from the first line of the next start, and to the services', async () => {
  const member = await auth.signInWithPassword(' Robin@fotella.TEST', robin.password);
  expect(member).toMatchObject({ email: robin.email, isAnonymous: false });
  expect(member.uid).toMatch(/^[a-z0-9]+$/i);

  const restarted = secondApp().current();
  expect(restarted?.uid).toBe(member.uid);
  const answer = await fetch(`${backend.config.FOTELLA_API}/users/${member.uid}`, {
    headers: { authorization: `Bearer ${await restarted?.idToken()}` },
  });
  expect((await answer.json()).profile.email).toBe(robin.email);
});

test('listeners hear the state once after attaching, then every change, other tabs included', async () => {
  const heard: (string | null)[] = [];
  const stop = auth.onState((member) => heard.push(member?.uid ?? null));
  await Promise.resolve();
  expect(heard).toEqual([null]);

  const { uid } = await auth.signInAnonymously();
  expect(heard).toEqual([null, uid]);
  // Skipping the sign-in twice is still one account.
  expect((await auth.signInAnonymously()).uid).toBe(uid);

  localStorage.removeItem('fotella.session');
  window.dispatchEvent(new StorageEvent('storage', { key: 'fotella.session' }));
  expect(heard).toEqual([null, uid, null]);
  stop();
  await auth.signInAnonymously();
  expect(heard).toHaveLength(3);
});

test('the services tell failures by the codes that the screens know', async () => {
  expect(await auth.signInMethods(robin.email)).toEqual(['password']);
  expect(await auth.signInMethods('nobody@fotella.test')).toEqual([]);
  expect(await codeOf(auth.signInWithPassword('nobody@fotella.test', 'x'))).toBe('auth/user-not-found');
  expect(await codeOf(auth.signInWithGoogle('not a token'))).toBe('auth/invalid-credential');

  await backend.addMember({ email: 'guessed@fotella.test', password: 'right one' });
  const guess = (password: string) => codeOf(auth.signInWithPassword('guessed@fotella.test', password));
  const guesses = await Promise.all(Array.from({ length: 12 }, () => guess('wrong')));
  expect(guesses.filter((code) => code === 'auth/wrong-password')).toHaveLength(10);
  expect(await guess('right one')).toBe('auth/too-many-requests');
  await backend.setWaits({ clockAhead: 61_000 });
  expect(await guess('right one')).toBe('no failure');
  await backend.setWaits({ clockAhead: 0 });
});

test('a token that runs out is renewed unnoticed; without a connection the member stays signed in', async () => {
  await backend.setWaits({ idToken: 50 });
  const member = await auth.signInWithPassword(robin.email, robin.password);
  const first = await member.idToken();
  await new Promise((resolve) => setTimeout(resolve, 60));
  const second = await member.idToken();
  expect(second).not.toBe(first);
  await backend.setWaits({ idToken: 3_600_000 });

  await new Promise((resolve) => setTimeout(resolve, 60));
  await backend.halt();
  expect(await codeOf(member.idToken())).toBe('auth/network-request-failed');
  expect(auth.current()?.uid).toBe(member.uid);
  await backend.restart();
  expect(await member.idToken()).toBeTruthy();
});

test.each<[sequence: string, late: () => Promise<unknown>, isOut: boolean]>([
  ['a guest gives way to a member', () => auth.signInAnonymously(), false],
  ['a guest gives way to a sign-out', () => auth.signInAnonymously(), true],
  [
    'an older sign-in gives way to a newer one',
    () => auth.signInWithPassword(anna.email, anna.password),
    false,
  ],
])('whoever came or went last stays so, however late an answer comes: %s', async (_, signIn, isOut) => {
  await backend.fault({ path: '/auth/', delay: 500, times: 1 });
  const late = signIn().catch(() => {});
  const { uid } = await auth.signInWithPassword(robin.email, robin.password);
  if (isOut) await auth.signOut();
  await late;
  expect(auth.current()?.uid).toBe(isOut ? undefined : uid);
});

test('a late guest account does not throw out whoever has signed in in another tab', async () => {
  const { uid } = await auth.signInWithPassword(robin.email, robin.password);
  const session = localStorage.getItem('fotella.session') ?? '';
  await auth.signOut();
  const late = auth.signInAnonymously();
  localStorage.setItem('fotella.session', session);
  window.dispatchEvent(new StorageEvent('storage', { key: 'fotella.session' }));
  expect((await late).uid).toBe(uid);
});

test('a guest account that comes first does not keep a member out', async () => {
  await backend.fault({ path: '/auth/password', delay: 500 });
  const member = auth.signInWithPassword(robin.email, robin.password);
  await auth.signInAnonymously();
  await member;
  expect(auth.current()?.email).toBe(robin.email);
});

test('a member whose account is gone is signed out at the next renewal', async () => {
  const member = await auth.signInAnonymously();
  await fetch(`${backend.config.FOTELLA_API}/auth/${member.uid}`, {
    method: 'DELETE',
    headers: { authorization: `Bearer ${await member.idToken()}` },
  });
  expect(await backend.read(`tree/user/${member.uid}`)).toBeNull();
  expect(await codeOf(auth.reload())).toBe('auth/user-token-expired');
  expect(auth.current()).toBeNull();
});

test('the link of the reset mail sets a new password, once, and ends open sessions', async () => {
  const account = { email: 'forgetful@fotella.test', password: 'old password' };
  await backend.addMember(account);
  await auth.signInWithPassword(account.email, account.password);
  await auth.sendPasswordReset(account.email);
  const link = backend.log().match(/forgetful@\S+ choose a new password at (\S+)/)?.[1] ?? '';

  const form = await (await fetch(link)).text();
  const action = new URL(form.match(/action="([^"]+)"/)?.[1] ?? '', link);
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  const save = (password: string) => fetch(action, { method: 'POST', headers, body: `password=${password}` });
  expect((await save('short')).status).toBe(400);
  expect((await save('new password')).status).toBe(200);
  expect((await save('another one')).status).toBe(400);

  await backend.fault({ path: '/auth/refresh', answerDelay: 500 });
  const renewal = codeOf(auth.reload());
  expect(await codeOf(auth.signInWithPassword(account.email, account.password))).toBe('auth/wrong-password');
  await auth.signInWithPassword(account.email, 'new password');
  expect(await renewal).toBe('auth/user-token-expired');
  expect(await codeOf(auth.reauthenticate(account.email, 'new password'))).toBe('no failure');
  expect(await codeOf(auth.reauthenticate(robin.email, robin.password))).toBe('auth/user-mismatch');
});
