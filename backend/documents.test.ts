import { startBackend, type TestBackend } from './testing';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

const BOOK = 'cloud/documents/storiesV2/book';

test('members write their own books and the pages below them, and nobody else’s', async () => {
  const [robin, kim] = [await backend.guest(), await backend.guest()];
  const write = async ({ request }: typeof robin, method: string, path: string, fields?: object) =>
    (await request(method, path, fields)).status;

  expect(await write(robin, 'PUT', `${BOOK}/pages/1`, { tId: 'early' })).toBe(403);
  expect(await write(robin, 'PUT', BOOK, { userId: kim.uid })).toBe(403);
  expect(await write(robin, 'PUT', BOOK, { userId: robin.uid, title: 'Summer' })).toBe(200);
  expect(await write(robin, 'PUT', `${BOOK}/pages/1`, { tId: 'one' })).toBe(200);
  expect(await write(robin, 'PATCH', BOOK, { order: ['1'] })).toBe(200);
  expect(await write(robin, 'PATCH', BOOK, { userId: kim.uid })).toBe(403);
  for (const path of [BOOK, `${BOOK}/pages/1`, `cloud/documents/drafts/${kim.uid}`]) {
    expect(await write(kim, 'PUT', path, { userId: kim.uid })).toBe(403);
  }
  expect(await write(kim, 'GET', `${BOOK}/pages`)).toBe(403);
  expect((await robin.request('GET', `${BOOK}/pages`)).data).toEqual([{ id: '1', data: { tId: 'one' } }]);
  const books = await backend.read<object>('tables/documents/storiesV2');
  expect(books).toEqual({ book: { userId: robin.uid, title: 'Summer', order: ['1'] } });

  expect(await write(kim, 'DELETE', BOOK)).toBe(403);
  await backend.write('documents/storiesV2/ordered', { userId: robin.uid, status: 'closed' });
  const ordered = 'cloud/documents/storiesV2/ordered';
  expect(await write(robin, 'PATCH', ordered, { status: 'ready' })).toBe(403);
  expect(await write(robin, 'PUT', `${ordered}/pages/1`, { tId: 'one' })).toBe(403);
  expect(await write(robin, 'DELETE', BOOK)).toBe(200);
  expect(await backend.read('tables/documents/storiesV2/book/pages')).toEqual({});
});

test('of several writes all are done or none, and none on what has changed since it was read', async () => {
  const { uid, request } = await backend.guest();
  const write = async (...writes: object[]) => (await request('POST', 'cloud/documents', { writes })).status;
  const story = { path: 'storiesV2/story', fields: { userId: uid, title: 'Sea' } };
  const foreign = { path: 'storiesV2/foreign', fields: { userId: 'somebody' } };
  expect(await write(story, foreign)).toBe(403);
  expect(await write({ ...story, seen: null })).toBe(200);
  expect(await write({ ...story, seen: null })).toBe(409);
  expect(await write({ path: story.path, fields: { order: [] }, seen: story.fields })).toBe(200);
  expect(await backend.read('tables/documents/storiesV2')).toMatchObject({
    story: { title: 'Sea', order: [] },
  });
});
