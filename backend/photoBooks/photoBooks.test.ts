import type { PhotoBook, PhotoBookPage } from '../../app/photoBooks/photoBooks/types';
import { startBackend, type TestBackend } from '../testing';

let backend: TestBackend;
let uid: string;
let request: Awaited<ReturnType<TestBackend['guest']>>['request'];
let book: string;

beforeAll(async () => {
  backend = await startBackend();
  // What is planned is done when the waits are set the next time.
  await backend.setWaits({ laterWork: 0 });
});
afterAll(() => backend.stop());

const newId = (): string => crypto.randomUUID();
const photo = (name: string) => `user/${uid}/photobookpictures/${book}/${name}.jpg`;
const image = (content = '', id = 'image-01') => ({ id, type: 'image', content });
const spread = (content?: string, id = newId()) => ({ id, tId: 'classic-1', e: [image(content)] });
const cover = {
  id: '',
  tId: 'classic2-cover',
  e: [image(), { id: 'text-01', type: 'text', content: 'Sea' }],
};

const read = async () => (await request('GET', `photobooks/${book}`)).data as PhotoBook;
const pages = async () =>
  (await request('GET', `photobooks/${book}/pages`)).data as Record<string, PhotoBookPage>;

/** Adds spreads with a photo each, and says their ids. */
async function addSpreads(count: number): Promise<string[]> {
  const spreads = Array.from({ length: count }, () => spread(photo('sea')));
  for (const one of spreads) await request('POST', `photobooks/${book}`, one);
  return spreads.map(({ id }) => id);
}

/** A member with an empty book. */
beforeEach(async () => {
  ({ uid, request } = await backend.guest());
  book = newId();
  const { status } = await request('POST', 'photobooks', {
    id: book,
    title: '',
    userId: uid,
    order: [],
    metadata: { style: 'classic' },
    pdfCover: cover,
    created: { v: '3.30.0.1', platform: 'ios', date: {} },
  });
  expect(status).toBe(200);
});

test('what arrives twice is there once, and says what it said last', async () => {
  const one = spread();
  for (const title of ['', 'SEA', 'SEA']) await request('POST', 'photobooks', { id: book, title });
  for (const content of ['', photo('a')]) {
    await request('POST', `photobooks/${book}`, { ...one, e: [image(content)] });
  }
  expect((await request('GET', `photobooks/user/${uid}`)).data).toMatchObject([
    { id: book, title: 'SEA', status: 'ready', order: [one.id], pdfCover: cover },
  ]);
  expect(await pages()).toMatchObject({ [one.id]: { e: [{ content: photo('a') }] } });
  expect((await request('GET', `api/drafts/list/${uid}`)).data).toMatchObject([
    { type: 'album', editorId: book, state: 'editing' },
  ]);
});

test('changes are laid over the book, and only its devices are told', async () => {
  const [first = '', second = '', third = ''] = await addSpreads(3);
  const before = await read();
  const patch = (changes: object) => request('PATCH', `photobooks/${book}`, { id: book, ...changes });
  await patch({
    pdfCover: { e: [image(photo('front'))] },
    metadata: { childName: 'Mila' },
    status: 'closed',
  });
  // From a device that does not know the second spread yet.
  await patch({ order: [third, first] });
  const after = await read();
  expect(after).toMatchObject({
    status: 'ready',
    metadata: { style: 'classic', childName: 'Mila' },
    pdfCover: { tId: 'classic2-cover', e: [{ content: photo('front') }] },
    order: [third, first, second],
  });
  expect(after.updated).not.toEqual(before.updated);

  await request('PATCH', `photobooks/${book}/cover/image-01`, image(photo('crop')));
  await request('PATCH', `photobooks/${book}/${first}/image-01`, {
    ...image(photo('sea')),
    croppedContent: photo('crop'),
  });
  await request('PATCH', `photobooks/${book}/${first}/image-01`, image(photo('sea')));
  await request('PATCH', `photobooks/${book}/${second}`, { tId: 'classic-2', e: [] });
  expect((await read()).pdfCover?.e).toMatchObject([{ content: photo('crop') }]);
  expect(await pages()).toMatchObject({ [first]: { e: [{ content: photo('sea') }] }, [second]: { e: [] } });
  expect((await pages())[first]?.e[0]).not.toHaveProperty('croppedContent');
  expect((await read()).updated).not.toEqual(after.updated);
  expect((await request('PATCH', `photobooks/${book}/${second}/image-01`, image())).status).toBe(404);
});

test('what was deleted does not come back', async () => {
  const [first = '', second = ''] = await addSpreads(2);
  await backend.putFile(photo('sea'), 'sea');
  const statuses = async (...calls: [method: string, path: string, body?: object][]) => {
    const answers = [];
    for (const [method, path, body] of calls) answers.push((await request(method, path, body)).status);
    return answers;
  };
  const at = `photobooks/${book}`;
  expect(
    await statuses(
      ['DELETE', `${at}/${first}`],
      ['DELETE', `${at}/${first}`],
      ['POST', at, spread('', first)],
      ['PATCH', `${at}/${first}`, spread('', first)],
      ['PATCH', at, { order: [first, second] }],
    ),
  ).toEqual([200, 200, 404, 404, 200]);
  expect((await read()).order).toEqual([second]);

  const neverArrived = newId();
  expect(
    await statuses(
      ['DELETE', at],
      ['DELETE', at],
      ['POST', 'photobooks', { id: book }],
      ['PATCH', at, { title: 'SEA' }],
      ['POST', at, spread()],
      ['DELETE', `photobooks/${neverArrived}`],
      ['POST', 'photobooks', { id: neverArrived }],
    ),
  ).toEqual([200, 200, 404, 404, 404, 200, 404]);
  expect((await request('GET', `photobooks/user/${uid}`)).data).toEqual([]);
  expect((await request('GET', `api/drafts/list/${uid}`)).data).toEqual([]);
  expect((await request('GET', `cloud/files/list/user/${uid}`)).data).toMatchObject({
    files: [],
    folders: [],
  });
});

test.each<[string, string, (stranger: string) => unknown, number]>([
  ['a path for an id', 'POST photobooks', () => ({ id: '../../user' }), 400],
  ['a sequence that is none', 'PATCH photobooks/BOOK', () => ({ order: 'abc' }), 400],
  ['a sequence of paths', 'PATCH photobooks/BOOK', () => ({ order: ['a/b'] }), 400],
  ['a cover without places', 'PATCH photobooks/BOOK', () => ({ pdfCover: { e: {} } }), 400],
  ['a page of nothing', 'POST photobooks/BOOK', () => ({ id: newId(), tId: 'one', e: [null] }), 400],
  ['another’s photo', 'POST photobooks/BOOK', (uid) => spread(`user/${uid}/userpictures/a.jpg`), 400],
  [
    'a way to another’s photo',
    'POST photobooks/BOOK',
    (other) => spread(`user/${uid}/../${other}/a.jpg`),
    400,
  ],
  ['a photo of the device', 'PATCH photobooks/BOOK/cover/image-01', () => image('identifier'), 400],
  [
    'a position that is no number',
    'PATCH photobooks/BOOK/cover/image-01',
    () => ({ ...image(), pos: { x: 0, y: 0, r: 0, scale: Number.NaN } }),
    400,
  ],
  ['a book without pages', 'PUT photobooks/verify', () => ({ photoBook: { id: book }, pages: [1] }), 400],
  ['a copy without an id', 'PUT photobooks/copy/BOOK', () => ({}), 400],
])('%s is refused', async (_what, call, body, status) => {
  const stranger = await backend.guest();
  const [method = '', path = ''] = call.split(' ');
  expect((await request(method, path.replace('BOOK', book), body(stranger.uid))).status).toBe(status);
});

test('nobody else sees, changes, copies or takes a book', async () => {
  const [first = ''] = await addSpreads(1);
  const stranger = await backend.guest();
  const at = `photobooks/${book}`;
  for (const [method, path, body] of [
    ['GET', at],
    ['GET', `${at}/pages`],
    ['PATCH', at, { title: 'MINE' }],
    ['POST', at, spread()],
    ['PATCH', `${at}/${first}/image-01`, image()],
    ['DELETE', `${at}/${first}`],
    ['PUT', `photobooks/copy/${book}`, { id: newId() }],
    ['PUT', 'photobooks/verify', { photoBook: { id: book }, pages: {} }],
  ] as const) {
    expect([path, (await stranger.request(method, path, body)).status]).toEqual([path, 404]);
  }
  expect((await stranger.request('GET', `photobooks/user/${uid}`)).status).toBe(403);
  expect((await stranger.request('POST', 'photobooks', { id: book })).status).toBe(409);
  await stranger.request('DELETE', at);
  expect(await read()).toMatchObject({ title: '', order: [first] });
});

test('verifying names the photos that are missing, and refuses empty places until they are accepted', async () => {
  await backend.putFile(photo('sea'), 'sea');
  const fixed = { ...image('templates/line.png', 'image-02'), editable: false };
  const whole = { ...spread(photo('sea')), e: [image(photo('sea')), fixed] };
  const [lost, empty] = [spread(photo('lost')), spread('')];
  const pdfCover = { ...cover, e: [image(photo('front'))] };
  const verify = async (spreads: (typeof lost)[], more: object = {}) => {
    const answer = await request('PUT', 'photobooks/verify', {
      photoBook: { id: book, pdfCover },
      pages: Object.fromEntries(spreads.map((one) => [one.id, one])),
      ...more,
    });
    return answer.status === 200 ? answer.data : [answer.status, JSON.parse(answer.data)];
  };
  const missing = { pdfCover: ['image-01'], [lost.id]: ['image-01'] };
  expect(await verify([whole, lost])).toEqual(missing);
  expect(await verify([whole, lost, empty], { skipContentValidation: true })).toEqual(missing);
  expect(await verify([whole, lost, empty])).toEqual([
    422,
    { code: 'ITEMS_WITH_PROBLEMS', errorData: { [empty.id]: ['image-01'] } },
  ]);
  await backend.putFile(photo('front'), 'front');
  expect(await verify([whole])).toEqual({});
});
