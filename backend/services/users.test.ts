import { startBackend, type TestBackend } from '../testing';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('a new member has a record without a profile until the app writes one', async () => {
  const { uid, request } = await backend.guest();
  const { data } = await request('GET', `api/users/${uid}`);
  expect(data).toMatchObject({ metadata: { activeAddress: '' }, optin: { optinTerms: false } });
  expect(data.profile).toBeUndefined();

  await request('POST', `api/users/${uid}/profile`, { countryCode: 'NL', name: 'Robin' });
  const changed = await request('PUT', `api/users/${uid}/profile`, {
    name: 'Kim',
    uid: 'x',
    email: 'x@y.z',
  });
  expect(changed.data).toMatchObject({ uid, email: '', name: 'Kim', surname: '', countryCode: 'NL' });
  // Listeners of the member's node follow the record.
  expect(await backend.read(`tree/user/${uid}/profile`)).toEqual(changed.data);
});

test('a record is for its member alone', async () => {
  const [{ uid }, { request }] = [await backend.guest(), await backend.guest()];
  const withToken = (authorization: string, path: string) =>
    fetch(`${backend.url}/api/${path}`, { headers: { authorization } });
  expect(await (await withToken('', `users/${uid}`)).text()).toBe('Please sign in again.');
  expect((await withToken('Bearer no.token', `users/${uid}`)).status).toBe(401);
  // As many characters as a stamp has, and more bytes.
  expect((await withToken(`Bearer no.${'\u00e9'.repeat(43)}`, `users/${uid}`)).status).toBe(401);
  expect((await withToken('', 'users/')).status).toBe(401);
  expect((await request('PUT', `api/users/${uid}/profile`, {})).status).toBe(403);
});

test('what no app sends is refused, and changes nothing', async () => {
  const { uid, request } = await backend.guest();
  const home = {
    fullname: 'Kim',
    address: 'Dam 1',
    city: 'Amsterdam',
    zipcode: '1012 JS',
    countryCode: 'NL',
  };
  await request('POST', `api/addresses/${uid}`, home);
  const refused: [method: string, path: string, body?: object][] = [
    ['POST', 'users', { email: 'kim@fotella.test' }],
    ['POST', 'users', { email: 'kim@fotella.test', password: 'not enciphered' }],
    ['PUT', `auth/${uid}`, { password: { length: 9 } }],
    ['DELETE', `addresses/${uid}/%2F`],
  ];
  for (const [method, path, body] of refused) {
    expect([path, (await request(method, `api/${path}`, body)).status]).toEqual([path, 400]);
  }
  expect((await request('GET', `api/addresses/${uid}`)).data).toHaveLength(1);
});

test('faults are done as ordered, and only as often', async () => {
  const { uid, request } = await backend.guest();
  const get = () => request('GET', `api/users/${uid}`);
  await backend.fault({ method: 'GET', path: '/api/users', status: 503, times: 2 });
  expect([(await get()).status, (await get()).status, (await get()).status]).toEqual([503, 503, 200]);

  await backend.fault({ path: '/profile', cutAnswer: true });
  await expect(request('PUT', `api/users/${uid}/profile`, { name: 'Kim' })).rejects.toThrow();
  expect((await get()).data.profile.name).toBe('Kim');

  await backend.fault({ path: '/api/users', answer: { order: 'changed' } });
  expect((await get()).data).toMatchObject({ order: 'changed', metadata: {} });
});
