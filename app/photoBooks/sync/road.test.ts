import { startBackend, type TestBackend } from '@/../backend/testing';
import { atService, layouts, openDevice, type TestDevice } from './testDevice';

let backend: TestBackend;
let device: TestDevice;

beforeAll(async () => {
  backend = await startBackend();
  const { auth } = require('@/platform/auth') as typeof import('@/platform/auth');
  await auth.signInAnonymously();
  device = openDevice();
}, 60_000);
afterAll(async () => {
  device?.stop();
  await backend.stop();
});

async function until(happened: () => boolean): Promise<void> {
  while (!happened()) await new Promise((resolve) => setTimeout(resolve, 20));
}

/** A book with two spreads, a photo on the first and some words on the cover, which the service has. */
async function sentBook() {
  const { id } = device.newBook();
  const [one, two] = [device.addPage(id), device.addPage(id)];
  device.putPhoto(await device.takePhoto(id), one.id);
  device.write(id, '', 'Summer');
  await device.road.photoBookIsSent(id);
  return { id, one: one.id, two: two.id };
}

type SentBook = Awaited<ReturnType<typeof sentBook>>;

function relay({ id, one }: SentBook, tId = 'classic-b'): void {
  const { photoBookPages } = device.books();
  const page = device.building.migrateElementsToNewLayout(photoBookPages[one]!, layouts[tId]!['pdf-square']);
  device.store.dispatch(device.actions.photoBookPageReplaced({ photoBookId: id, page }));
}

test.each<[string, string, (book: SentBook) => string, (book: SentBook) => unknown]>([
  ['a spread', 'POST', ({ id }) => `/photobooks/${id}`, ({ id }) => device.addPage(id)],
  ['a layout', 'PATCH', ({ one }) => one, (book) => relay(book)],
  [
    'a photo',
    'PATCH',
    ({ one }) => `${one}/image-01`,
    async ({ id, one }) => device.putPhoto(await device.takePhoto(id), one),
  ],
  ['a text', 'PATCH', ({ two }) => `${two}/text-01`, ({ id, two }) => device.write(id, two, 'Sea')],
  [
    'the sequence',
    'PATCH',
    ({ id }) => id,
    ({ id, one, two }) => device.store.dispatch(device.actions.photoBookChanged({ id, order: [two, one] })),
  ],
  [
    'a deletion',
    'DELETE',
    ({ two }) => two,
    ({ id, two }) =>
      device.store.dispatch(device.actions.photoBookPageDeleted({ photoBookId: id, pageId: two })),
  ],
])(
  'the app is closed before the answer for %s comes; its next start sends what is missing',
  async (_what, method, path, change) => {
    const book = await sentBook();
    await backend.fault({ method, path: path(book), cutAnswer: true });
    const losesConnection = device.loseConnectionAtFailure();
    await change(book);
    device.write(book.id, book.two, 'Last words');
    await losesConnection;
    device.stop();
    await backend.restart();

    device = openDevice(device.books());
    expect(device.isSent(book.id)).toBe(false);
    await until(() => device.isSent(book.id));
    expect(await atService(book.id)).toEqual(device.shows(book.id));
  },
  30_000,
);

test('the last of two quick photos stays, and photos on their way follow a new layout', async () => {
  const book = await sentBook();
  const [first, second, third] = await Promise.all([1, 2, 3].map(() => device.takePhoto(book.id)));
  device.putPhoto(first!, book.one, 'image-02');
  await until(() => device.uploads(book.id) > 0);
  device.putPhoto(second!, book.one, 'image-02');
  device.putPhoto(third!, book.two);
  await until(() => device.uploads(book.id) > 0);
  relay(book);
  await device.road.photoBookIsSent(book.id);
  const shown = device.shows(book.id);
  expect(shown.pages[1]).toMatchObject({
    tId: 'classic-b',
    'image-02': expect.stringContaining(second!.identifier),
  });
  expect(await atService(book.id)).toEqual(shown);
});

test('a photo whose file is gone holds up nothing else, and no earlier one is printed in its place', async () => {
  const book = await sentBook();
  const gone = await device.takePhoto(book.id, false);
  device.putPhoto(gone, book.one);
  device.write(book.id, book.two, 'Sea');
  const verify = (skipContentValidation: boolean) =>
    device.verifyPhotoBook({ photoBookId: book.id, skipContentValidation });
  expect(await verify(false)).toMatchObject({
    verified: false,
    data: { errorData: { [book.one]: ['image-01'] } },
  });
  expect(device.stateOf({ photoBookId: book.id, pageId: book.one, elementId: 'image-01' })).toBe('error');
  expect((await atService(book.id)).pages[2]).toMatchObject({ 'text-01': 'Sea' });

  expect(await verify(true)).toEqual({ verified: true });
  expect((await atService(book.id)).pages[1]).toMatchObject({ 'image-01': '' });
  await device.road.photoBookIsSent(book.id);
});

test('photos that the storage has lost go up again before the order', async () => {
  const book = await sentBook();
  const photo = device.books().photoBookPages[book.one]!.e[0]!.content;
  const { remoteReference = '' } = device.books().photos[photo]!;
  await device.cloudFiles.ref(remoteReference).delete();
  for (const elementId of ['image-02']) device.putPhoto(await device.takePhoto(book.id), book.one, elementId);
  for (const elementId of ['image-01', 'image-02']) {
    device.putPhoto(await device.takePhoto(book.id), book.two, elementId);
  }
  expect(await device.verifyPhotoBook({ photoBookId: book.id })).toEqual({ verified: true });
  await device.cloudFiles.ref(remoteReference).metadata();
});
