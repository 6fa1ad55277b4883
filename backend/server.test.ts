import { once } from 'node:events';
import { type RequestOptions, request } from 'node:http';
import { waitFor } from '@testing-library/dom';
import { refusalIn } from './refusals';
import { products } from './shop/products';
import { startBackend, type TestBackend } from './testing';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

/** A request with headers that `fetch` does not let one choose. */
const send = (path: string, options: RequestOptions, body?: string) =>
  request(`${backend.url}${path}`, options).end(body);

test('a live frame that is none ends its connection only', async () => {
  const upgrade = { Connection: 'Upgrade', Upgrade: 'websocket', 'Sec-WebSocket-Version': '13' };
  const key = Buffer.alloc(16).toString('base64');
  const [, socket] = await once(
    send('/cloud/live', { headers: { ...upgrade, 'Sec-WebSocket-Key': key } }),
    'upgrade',
  );
  socket.resume().write(Buffer.from([0xff, 0xff]));
  await once(socket, 'close');
  expect((await fetch(`${backend.url}/api/countries`)).status).toBe(200);
});

test('who asks for a new password does not choose where the link in the mail leads', async () => {
  await backend.addMember({ email: 'kim@fotella.test', password: 'photos4ever' });
  const [answer] = await once(
    send(
      '/cloud/auth/password-reset',
      { method: 'POST', headers: { Host: 'elsewhere.test' } },
      JSON.stringify({ email: 'kim@fotella.test' }),
    ),
    'response',
  );
  expect(answer.statusCode).toBe(200);
  const link = `choose a new password at ${backend.url}/cloud/auth/password-reset?code=`;
  await waitFor(() => expect(backend.log()).toContain(link));
});

test.each(['null', '"text"', '[1]', '{'])(
  'the body %s is refused and not a fault of the backend',
  async (body) => {
    const answer = await fetch(`${backend.url}/cloud/auth/password`, { method: 'POST', body });
    expect(answer.status).toBe(400);
  },
);

test.each([
  ['POST', '/cloud/account-sheets/constructor/grants', '{}', 404],
  ['GET', '/cloud/documents/photobooks?options={', undefined, 400],
  ['POST', '/cloud/auth/password', JSON.stringify({ email: 'a'.repeat(2_000_000) }), 400],
])('%s %s is refused and not a fault of the backend', async (method, path, body, status) => {
  expect((await fetch(backend.url + path, { method, body })).status).toBe(status);
});

test('a refusal is told in the language of the app', async () => {
  const password = JSON.stringify({ email: 'new@fotella.test', password: 'short' });
  const tell = async (language: string) =>
    (
      await fetch(`${backend.url}/api/users`, {
        method: 'POST',
        headers: { 'Accept-Language': language, 'Content-Type': 'application/json' },
        body: password,
      })
    ).text();
  expect(await tell('nl-NL')).toMatch(/^Een wachtwoord heeft minstens \d+ tekens\.$/);
  expect(await tell('en')).toMatch(/^A password has at least \d+ characters\.$/);
  // What it names, too.
  const values = { name: products[604]!.title, count: 2 };
  expect(refusalIn('de', '{{name}}: your book needs {{count}} more pages.', values)).toBe(
    'Pocket-Fotobuch: Deinem Buch fehlen noch 2 Seiten.',
  );
});
