import { startBackend, type TestBackend } from '../testing';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

async function signIn() {
  const answer = await fetch(`${backend.config.CLOUD_URL}/auth/anonymous`, { method: 'POST' });
  return answer.json();
}

async function ask(method: string, path: string, idToken?: string, body?: object) {
  const answer = await fetch(`${backend.config.FOTELLA_API}/${path}`, {
    method,
    headers: idToken ? { authorization: `Bearer ${idToken}` } : {},
    body: body && JSON.stringify(body),
  });
  const text = await answer.text();
  return { status: answer.status, data: answer.ok ? JSON.parse(text) : text };
}

test('a new member has a record without a profile until the app writes one', async () => {
  const { uid, idToken } = await signIn();
  const { data } = await ask('GET', `users/${uid}`, idToken);
  expect(data).toMatchObject({ metadata: { activeAddress: '' }, optin: { optinTerms: false } });
  expect(data.profile).toBeUndefined();

  await ask('POST', `users/${uid}/profile`, idToken, { countryCode: 'NL', name: 'Robin' });
  const changed = await ask('PUT', `users/${uid}/profile`, idToken, {
    name: 'Kim',
    uid: 'x',
    email: 'x@y.z',
  });
  expect(changed.data).toMatchObject({ uid, email: '', name: 'Kim', surname: '', countryCode: 'NL' });
  // Listeners of the member's node follow the record.
  expect(await backend.read(`tree/user/${uid}/profile`)).toEqual(changed.data);
});

test('a record is for its member alone', async () => {
  const [{ uid }, { idToken }] = [await signIn(), await signIn()];
  expect(await ask('GET', `users/${uid}`)).toEqual({ status: 401, data: 'Please sign in again.' });
  expect(await ask('GET', `users/${uid}`, 'no.token')).toMatchObject({ status: 401 });
  expect(await ask('GET', 'users/')).toMatchObject({ status: 401 });
  expect(await ask('PUT', `users/${uid}/profile`, idToken, {})).toMatchObject({ status: 403 });
});

test('faults are done as ordered, and only as often', async () => {
  const { uid, idToken } = await signIn();
  const get = () => ask('GET', `users/${uid}`, idToken);
  await backend.fault({ method: 'GET', path: '/api/users', status: 503, times: 2 });
  expect([(await get()).status, (await get()).status, (await get()).status]).toEqual([503, 503, 200]);

  await backend.fault({ path: '/profile', cutAnswer: true });
  await expect(ask('PUT', `users/${uid}/profile`, idToken, { name: 'Kim' })).rejects.toThrow();
  expect((await get()).data.profile.name).toBe('Kim');

  await backend.fault({ path: '/api/users', answer: { order: 'changed' } });
  expect((await get()).data).toMatchObject({ order: 'changed', metadata: {} });
});
