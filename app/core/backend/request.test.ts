import { inspect } from 'node:util';
import { startBackend, type TestBackend } from '@/../backend/testing';
import { auth } from '@/platform/auth';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { read, sendOnce, sendUntilAnswered } from './request';
import { ServiceError } from './ServiceError';

let backend: TestBackend;
const robin = { email: 'robin@fotella.test', password: 'photos4ever' };
const HOUR = 3_600_000;

beforeAll(async () => {
  backend = await startBackend();
  await backend.addMember(robin);
});
beforeEach(() => auth.signInWithPassword(robin.email, robin.password));
afterEach(() => backend.setWaits({ clockAhead: 0, idToken: HOUR }));
afterAll(() => backend.stop());

const countries = () => `${backend.url}/api/countries`;
const ownRecord = () => `${backend.url}/api/users/${auth.current()?.uid}`;
const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => undefined,
    (failure: unknown) => failure,
  );
const noAnswer = {
  status: undefined,
  isUncertain: true,
  message: "We can't reach fotella. Please check your connection and try again.",
};

it.each([
  ['answers of a struggling service', { status: 503, times: 2 }],
  ['a lost answer', { cutAnswer: true }],
  ['a web page in place of an answer', { page: true }],
  ['a web page that says "not found"', { page: true, status: 404 }],
])('reads again after %s', async (_case, fault) => {
  await backend.fault({ path: 'countries', ...fault });
  await expect(read(countries())).resolves.toMatchObject({ status: 200, data: expect.any(Array) });
});

it.each([
  ['the answer is lost', { cutAnswer: true }],
  ['a web page comes in its place', { page: true }],
  ['the service takes too long', { delay: 1000 }],
])('leaves open whether the work was done when %s', async (_case, fault) => {
  await backend.fault({ path: '/optin', ...fault });
  const failure = await failureOf(sendOnce('PUT', `${ownRecord()}/optin`, { optinTerms: true }, 500));
  expect(failure).toBeInstanceOf(ServiceError);
  expect(failure).toMatchObject(noAnswer);
});

it('takes a refusal for final, and tells it in the words of the backend', async () => {
  await backend.fault({ path: 'countries', status: 404 });
  const words = 'This failure was ordered.';
  const refusal = { status: 404, data: words, message: words, isUncertain: false };
  expect(await failureOf(read(countries()))).toMatchObject(refusal);
});

it.each([
  ['the payload of an envelope', { data: { a: 1 } }, { a: 1 }],
  ['a record whose data is empty', { data: null, a: 1 }, { data: null, a: 1 }],
  ['nothing', null, null],
  ['a list without what is no record', [{ a: 1 }, null, ''], [{ a: 1 }]],
])('reads %s', async (_case, answer, data) => {
  await backend.write('tree/answer', answer);
  expect((await read(`${backend.url}/test/tree/answer`)).data).toEqual(data);
});

it('keeps the member’s token out of everything that it rejects with', async () => {
  const token = (await auth.current()?.idToken()) ?? '';
  const url = `${backend.url}/api/users/somebody-else`;
  const refused = await failureOf(read(url));
  await backend.fault({ path: 'somebody-else', cutAnswer: true });
  const unanswered = await failureOf(sendOnce('PUT', `${url}/profile`, { name: 'R' }));

  expect([refused, unanswered]).toMatchObject([{ status: 403 }, noAnswer]);
  expect(token).not.toBe('');
  expect(inspect([refused, unanswered], { depth: null, showHidden: true })).not.toContain(token);
});

describe('a token that is no longer good', () => {
  const renewals = () =>
    jest.mocked(fetch).mock.calls.filter(([url]) => String(url).endsWith('/auth/refresh')).length;

  beforeEach(async () => {
    await backend.setWaits({ clockAhead: 2 * HOUR });
    jest.spyOn(globalThis, 'fetch');
  });
  afterEach(() => jest.restoreAllMocks());

  it('is renewed once for all calls that it fails', async () => {
    // One of them is refused when the new token is already there.
    await backend.fault({ path: '/optin', delay: 500 });
    const calls = [read(ownRecord()), read(ownRecord()), sendOnce('PUT', `${ownRecord()}/optin`, {})];
    await expect(Promise.all(calls)).resolves.toMatchObject([
      { status: 200 },
      { status: 200 },
      { status: 200 },
    ]);
    expect(renewals()).toBe(1);
  });

  it('signs nobody out while it cannot be renewed', async () => {
    await backend.fault({ path: '/auth/refresh', cutAnswer: true });
    expect(await failureOf(sendOnce('PUT', `${ownRecord()}/optin`, {}))).toMatchObject(noAnswer);
    expect(auth.current()?.email).toBe(robin.email);
    await expect(read(ownRecord())).resolves.toMatchObject({ status: 200 });
  });
});

it('says the same without a connection when the token has run out', async () => {
  await backend.setWaits({ idToken: 1 });
  await auth.reload();
  await backend.halt();
  expect(await failureOf(sendOnce('PUT', ownRecord()))).toMatchObject(noAnswer);
  await backend.restart();
});

it('signs out a member whose account was deleted elsewhere', async () => {
  await auth.signInAnonymously();
  const record = ownRecord();
  await sendOnce('DELETE', record.replace('/users/', '/auth/'));
  expect(await failureOf(read(record))).toMatchObject({ status: 401, message: 'Please sign in again.' });
  expect(auth.current()).toBeNull();
});

it('gives no answer to somebody who has signed out meanwhile, and asks no more for them', async () => {
  await backend.fault({ path: '/users/', delay: 300 });
  const late = failureOf(read(ownRecord()));
  await backend.fault({ path: '/optin', status: 503, times: 100 });
  const repeated = failureOf(sendUntilAnswered('PUT', `${ownRecord()}/optin`, {}));
  await auth.signOut();
  await auth.signInAnonymously();
  expect([await late, await repeated]).toEqual([expect.any(Abandoned), expect.any(Abandoned)]);
});

it('keeps nobody waiting when the device knows that it has no connection', async () => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  expect(await failureOf(read(countries()))).toMatchObject(noAnswer);
  expect(fetch).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});
