import { inspect } from 'node:util';
import { startBackend, type TestBackend } from '@/../backend/testing';
import { auth } from '@/platform/auth';
import { defaultRequest, NoAnswerError } from './request';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
  await backend.addMember({ email: 'robin@fotella.test', password: 'photos4ever' });
  await auth.signInWithPassword('robin@fotella.test', 'photos4ever');
});
afterAll(() => backend.stop());

const countries = () => `${backend.url}/api/countries`;
const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => undefined,
    (failure: unknown) => failure,
  );

it('tries again after answers of a struggling service', async () => {
  await backend.fault({ path: 'countries', status: 503, times: 2 });
  await expect(defaultRequest('GET', countries())).resolves.toMatchObject({ status: 200 });
});

it('tries again when the answer was lost, unless the caller forbids it', async () => {
  await backend.fault({ path: 'countries', cutAnswer: true });
  await expect(defaultRequest('GET', countries())).resolves.toMatchObject({ status: 200 });

  await backend.fault({ path: 'countries', cutAnswer: true });
  await expect(defaultRequest('GET', countries(), undefined, false)).rejects.toThrow(NoAnswerError);
});

it('takes a refusal for final, and hands over its status and text', async () => {
  await backend.fault({ path: 'countries', status: 404 });
  expect(await failureOf(defaultRequest('GET', countries()))).toMatchObject({
    status: 404,
    data: 'This failure was ordered.',
  });
});

it('gives up on a service that takes too long', async () => {
  await backend.fault({ path: 'countries', delay: 1000 });
  const call = defaultRequest('GET', countries(), undefined, false, undefined, 50);
  await expect(call).rejects.toThrow(NoAnswerError);
});

it.each([
  ['the payload of an envelope', { data: { a: 1 } }, { a: 1 }],
  ['a record whose data is empty', { data: null, a: 1 }, { data: null, a: 1 }],
  ['nothing', null, null],
])('reads %s', async (_case, answer, data) => {
  await backend.write('tree/answer', answer);
  expect((await defaultRequest('GET', `${backend.url}/test/tree/answer`)).data).toEqual(data);
});

it('leaves an answer that is no JSON as text', async () => {
  expect((await defaultRequest('GET', backend.url)).data).toMatch(/^<!doctype html>/i);
});

it('keeps the member’s token out of everything that it rejects with', async () => {
  const token = (await auth.current()?.idToken()) ?? '';
  const url = `${backend.url}/api/users/somebody-else`;
  const refused = await failureOf(defaultRequest('GET', url));
  await backend.fault({ path: 'somebody-else', cutAnswer: true });
  const unanswered = await failureOf(defaultRequest('PUT', `${url}/profile`, { name: 'R' }, false));

  expect(refused).toMatchObject({ status: 403 });
  expect(unanswered).toBeInstanceOf(NoAnswerError);
  expect(token).not.toBe('');
  expect(inspect([refused, unanswered], { depth: null, showHidden: true })).not.toContain(token);
});

it('sends no token once nobody is signed in', async () => {
  await auth.signOut();
  expect(await failureOf(defaultRequest('GET', `${backend.url}/api/users/`))).toMatchObject({ status: 401 });
});
