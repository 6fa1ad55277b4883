import { startBackend, type TestBackend } from '@/../backend/testing';
import { atService, layouts, openDevice, type TestDevice } from './device.testing';

let backend: TestBackend;
let device: TestDevice;

beforeAll(async () => {
  backend = await startBackend();
  const { auth } = require('@/platform/auth') as typeof import('@/platform/auth');
  await auth.signInAnonymously();
  device = await openDevice();
});
afterAll(async () => {
  await device?.close();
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
  await device.photoBookIsSent(id);
  return { id, one: one.id, two: two.id };
}

type SentBook = Awaited<ReturnType<typeof sentBook>>;

function relay({ id, one }: SentBook, tId = 'classic-b'): void {
  const { photoBookPages } = device.books();
  const page = device.migrateElementsToNewLayout(photoBookPages[one]!, layouts[tId]!['pdf-square']);
  device.store.dispatch(device.photoBookPageReplaced({ photoBookId: id, page }));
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
    ({ id, one, two }) => device.store.dispatch(device.photoBookChanged({ id, order: [two, one] })),
  ],
  [
    'a deletion',
    'DELETE',
    ({ two }) => two,
    ({ id, two }) => device.store.dispatch(device.photoBookPageDeleted({ photoBookId: id, pageId: two })),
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
    const stored = await device.close();
    await backend.restart();

    device = await openDevice(stored);
    expect(device.isSent(book.id)).toBe(false);
    await until(() => device.isSent(book.id));
    expect(await atService(book.id)).toEqual(device.shows(book.id));
  },
);

test('what was sent without an answer is looked at before anything else is sent: newer words stay, here and elsewhere', async () => {
  const { id, two } = await sentBook();
  await backend.fault({ method: 'POST', path: `/photobooks/${id}`, cutAnswer: true });
  const { id: added } = device.addPage(id);
  device.write(id, added, 'Old');
  await device.loseConnectionAtFailure();
  device.write(id, added, 'New');
  for (const method of ['GET', 'POST']) {
    await backend.fault({ method, path: `/photobooks/${id}`, status: 403 });
  }
  device.setOffline(false);
  await device.atRest(id);
  await device.photoBookIsSent(id);
  expect(device.shows(id).pages[3]).toMatchObject({ 'text-01': 'New' });

  await backend.fault({ method: 'PATCH', path: `${two}/text-01`, cutAnswer: true });
  device.write(id, two, 'Sea');
  await device.loseConnectionAtFailure();
  // Who opens the book at that moment does not wait for the connection.
  await expect(device.refreshPhotoBook(id)).rejects.toThrow();
  const there = await openDevice();
  await there.refreshPhotoBook(id);
  there.write(id, two, 'Sand');
  await there.photoBookIsSent(id);
  await there.close();
  device.setOffline(false);
  await device.photoBookIsSent(id);
  expect(device.shows(id).pages[2]).toMatchObject({ 'text-01': 'Sand' });
  expect(await atService(id)).toEqual(device.shows(id));
});

/** Spreads are answered with nothing, until the function that it returns is called. */
function answerWithoutSpreads(): () => void {
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) =>
    String(request[0]).endsWith('/pages') ? new Response('') : fetch(...request);
  return () => {
    globalThis.fetch = fetch;
  };
}

/** A book whose only spread has not come to the service, which knows its name: older releases send that first. */
async function bookWithNamedSpread() {
  const { id } = device.newBook();
  await device.photoBookIsSent(id);
  await backend.fault({ method: 'POST', path: `/photobooks/${id}`, status: 429 });
  const { id: pageId } = device.addPage(id);
  await device.atRest(id);
  await device.photoBookService.patchPhotoBook({ id, order: [pageId] });
  return { id, pageId };
}

test('a book without spreads may be answered with nothing: its first spread is still sent, and no known one is lost', async () => {
  const { id, pageId } = await bookWithNamedSpread();
  const answerAgain = answerWithoutSpreads();
  await device.photoBookIsSent(id);
  await expect(device.refreshPhotoBook(id)).rejects.toThrow();
  answerAgain();
  const shown = device.shows(id);
  expect(shown.pages).toMatchObject([{}, { id: pageId }]);
  expect(await atService(id)).toEqual(shown);
});

test('a spread that was deleted elsewhere before the book was opened here has gone here, too', async () => {
  const { id, one } = await sentBook();
  const there = await openDevice();
  await until(() => there.books().photoBooks[id] !== undefined);
  device.store.dispatch(device.photoBookPageDeleted({ photoBookId: id, pageId: one }));
  await device.photoBookIsSent(id);
  await there.photoBookIsSent(id);
  expect(there.shows(id)).toEqual(device.shows(id));
  await there.close();
});

test('a list of books that was read before the words of a cover came there does not take them away', async () => {
  const { fetch } = globalThis;
  const { id, userId } = device.newBook();
  await device.photoBookIsSent(id);
  await backend.fault({ method: 'PATCH', path: id, delay: 200, times: 2 });
  const titleThere = () => device.books().remotePhotoBooks[id]?.title;
  device.store.dispatch(device.photoBookChanged({ id, title: 'SUMMER' }));
  await until(() => titleThere() === undefined);
  device.write(id, '', 'Sea');
  await until(() => titleThere() === 'SUMMER');
  const texts = new Set<unknown>();
  const stop = device.store.subscribe(() => texts.add(device.shows(id).pages[0]?.['text-01' as never]));
  const listed = new Promise<void>((resolve) => {
    globalThis.fetch = async (...request) => {
      const response = await fetch(...request);
      if (!String(request[0]).includes('/photobooks/user/')) return response;
      await until(() => device.isSent(id));
      resolve();
      return response;
    };
  });
  // Another device makes one.
  const other = device.createPhotoBookFromTemplate(layouts, 'classic', userId);
  await device.photoBookService.createPhotoBook(other);
  await listed;
  await until(() => device.books().photoBooks[other.id] !== undefined);
  stop();
  globalThis.fetch = fetch;
  expect([...texts]).toEqual(['Sea']);
});

test('the last of two quick photos stays, and photos on their way follow a new layout', async () => {
  const book = await sentBook();
  const [first, second, third] = await Promise.all([1, 2, 3].map(() => device.takePhoto(book.id)));
  await backend.fault({ method: 'PUT', path: '/files/content/', delay: 300, times: 3 });
  device.putPhoto(first!, book.one, 'image-02');
  await until(() => device.uploadsOf(book.id).length === 1);
  device.putPhoto(second!, book.one, 'image-02');
  device.putPhoto(third!, book.two);
  await until(() => device.uploadsOf(book.id).length === 3);
  relay(book);
  await device.photoBookIsSent(book.id);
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
  const place = { photoBookId: book.id, pageId: book.one, elementId: 'image-01' };
  expect(device.selectElementState(device.store.getState(), place)).toBe('error');
  expect((await atService(book.id)).pages[2]).toMatchObject({ 'text-01': 'Sea' });

  expect(await verify(true)).toEqual({ verified: true });
  expect((await atService(book.id)).pages[1]).toMatchObject({ 'image-01': '' });
  await device.photoBookIsSent(book.id);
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

test('of several crops of one photo, each that a place shows goes up', async () => {
  const { id, one } = await sentBook();
  const { [one]: page } = device.books().photoBookPages;
  device.putPhoto(device.books().photos[page!.e[0]!.content]!, '');
  await backend.fault({ method: 'PUT', path: '/files/content/', delay: 300, times: 3 });
  await device.crop(id, '');
  await device.crop(id, one);
  await until(() => device.uploadsOf(id).length === 1);
  await device.crop(id, one);
  await device.photoBookIsSent(id);
  const shown = device.shows(id);
  expect([shown.pages[0], shown.pages[1]]).toMatchObject(
    Array(2).fill({ 'image-01': expect.stringContaining('crop_') }),
  );
  expect(await atService(id)).toEqual(shown);
  expect(await device.findMissing({ photoBookId: id, skipContentValidation: true })).toEqual([]);
});

test('what got no answer, or met a service in trouble, has another try by itself, what was refused has not', async () => {
  const [{ id, one, two }, other] = [await sentBook(), await sentBook()];
  const later = jest.spyOn(globalThis, 'setTimeout');
  const [unanswered, refused] = [await device.takePhoto(id), await device.takePhoto(id)];
  const PUT = { method: 'PUT', times: 4 };
  await backend.fault({ ...PUT, path: unanswered.identifier, status: 503 });
  await backend.fault({ ...PUT, path: refused.identifier, status: 403 });
  device.putPhoto(unanswered, one);
  device.putPhoto(refused, two);
  const stateOf = (pageId: string) =>
    device.selectElementState(device.store.getState(), { photoBookId: id, pageId, elementId: 'image-01' });
  await until(() => stateOf(one) === 'error' && stateOf(two) === 'error');

  // Ten seconds of trouble pass in the time of three requests.
  const [clock, start] = [Date.now, Date.now()];
  const now = jest.spyOn(Date, 'now').mockImplementation(() => start + 60 * (clock() - start));
  await backend.fault({ method: 'PATCH', path: `${other.two}/text-01`, status: 503, times: 3 });
  device.write(other.id, other.two, 'Sea');
  await device.atRest(other.id);
  now.mockRestore();
  expect(device.isSent(other.id)).toBe(false);

  const nextTries = later.mock.calls.filter(([, delay]) => delay === 30_000);
  later.mockRestore();
  // The storage's own requests wait for as long.
  for (const [next] of nextTries) next();
  await until(() => stateOf(one) === 'synced' && device.isSent(other.id));
  expect(stateOf(two)).toBe('error');
  await device.photoBookIsSent(id);
});

test('who has asked too often asks once more, ever later; for that no photo is left out of an order', async () => {
  const { id, one, two } = await sentBook();
  const later = jest.spyOn(globalThis, 'setTimeout');
  const photo = await device.takePhoto(id);
  await backend.fault({ method: 'PUT', path: photo.identifier, status: 403, times: 4 });
  await backend.fault({ method: 'PATCH', path: id, status: 429, times: 2 });
  device.putPhoto(photo, one, 'image-02');
  for (const pageId of [one, two]) device.write(id, pageId, 'Sea');
  await expect(device.verifyPhotoBook({ photoBookId: id, skipContentValidation: true })).rejects.toThrow();
  expect(device.books().photos[photo.identifier]?.isGivenUp).toBeUndefined();

  const isSent = (pageId: string) =>
    device.selectElementState(device.store.getState(), { photoBookId: id, pageId, elementId: 'text-01' }) ===
    'synced';
  expect([one, two].some(isSent)).toBe(false);
  for (const pause of [30_000, 60_000]) {
    const tries = () => later.mock.calls.filter(([, delay]) => delay === pause);
    await until(() => tries().length > 0);
    for (const [next] of tries()) next();
  }
  await until(() => [one, two].every(isSent));
  later.mockRestore();
});

test('a spread that never reached the service can be deleted, also when that answers 404, and the book can then be ordered', async () => {
  const { id, pageId } = await bookWithNamedSpread();
  device.store.dispatch(device.photoBookPageDeleted({ photoBookId: id, pageId }));
  await backend.fault({ method: 'DELETE', path: pageId, status: 404, times: 1000 });
  const answerAgain = answerWithoutSpreads();
  await device.photoBookIsSent(id);
  answerAgain();
});

test('a check that the storage does not answer fails; what it refuses, and nobody has, is lost', async () => {
  const { id, one, two } = await sentBook();
  const { [device.books().photoBookPages[one]!.e[0]!.content]: photo } = device.books().photos;
  device.putPhoto(await device.takePhoto(id), one, 'image-02');
  for (const place of ['image-01', 'image-02']) device.putPhoto(await device.takePhoto(id), two, place);
  await device.photoBookIsSent(id);
  const PUT = { method: 'PUT', path: photo!.identifier, times: 4 };
  await device.cloudFiles.ref(photo!.remoteReference!).delete();
  await backend.fault({ ...PUT, status: 503 });
  await expect(device.verifyPhotoBook({ photoBookId: id, skipContentValidation: true })).rejects.toThrow();
  await backend.fault({ ...PUT, status: 403 });
  expect(await device.verifyPhotoBook({ photoBookId: id })).toMatchObject({
    verified: false,
    data: { errorData: { [one]: ['image-01'] } },
  });
  expect(await device.verifyPhotoBook({ photoBookId: id })).toEqual({ verified: true });

  // What was cut out is here, the whole photo only in the storage.
  await device.crop(id, one);
  await device.photoBookIsSent(id);
  const { croppedContent = '' } = device.books().photoBookPages[one]!.e[0]!;
  await device.cloudFiles.ref(croppedContent).delete();
  await device.files.remove(device.wholePhotoFile(photo!));
  expect(await device.verifyPhotoBook({ photoBookId: id })).toEqual({ verified: true });
  await device.cloudFiles.ref(croppedContent).metadata();
});

test('a photo of another device that was taken out there leaves a spread that got a new layout meanwhile', async () => {
  const book = await sentBook();
  const there = await openDevice();
  await there.refreshPhotoBook(book.id);
  there.setOffline(true);
  const page = there.books().photoBookPages[book.one]!;
  const moved = there.migrateElementsToNewLayout(page, layouts['classic-b']!['pdf-square']);
  there.store.dispatch(there.photoBookPageReplaced({ photoBookId: book.id, page: moved }));

  const { [page.e[0]!.content]: photo } = device.books().photos;
  const changes = { 'image-01': device.emptied };
  device.store.dispatch(device.photoBookElementsChanged({ photoBookId: book.id, pageId: book.one, changes }));
  await device.photoBookIsSent(book.id);
  await device.refreshPhotoBook(book.id);
  await until(() => !device.books().photos[photo!.identifier]);
  await device.files.remove(device.wholePhotoFile(photo!));

  there.setOffline(false);
  await there.photoBookIsSent(book.id);
  expect(there.shows(book.id).pages[1]).toMatchObject({ tId: 'classic-b', 'image-01': '' });
  await there.close();
});

test('a book of an older release opens with what it lacks, and keeps photos whose paths have no name here', async () => {
  const [id, one, two] = [device.random.uuid(), device.random.uuid(), device.random.uuid()];
  const { uid } = device.store.getState().owner;
  const paths = [`user/${uid}/films/sea.jpg`, `gs://bucket/user/${uid}/userpictures/sun.jpg`];
  const e = paths.map((content, index) => ({ id: `image-0${index + 1}`, type: 'image', content }));
  const updated = { v: '3.24.0', date: { _seconds: 1, _nanoseconds: 0 } };
  await backend.write(`documents/storiesV2/${id}/pages/${one}`, { tId: 'classic-a', e });
  await backend.write(`documents/storiesV2/${id}/pages/${two}`, { tId: 'classic-a' });
  const pdfCover = { id: '', tId: 'classic2-cover' };
  const book = { userId: uid, status: 'ready', title: '', order: [one, two], pdfCover, updated };
  await backend.write(`documents/storiesV2/${id}`, { ...book, created: updated });

  await device.refreshPhotoBook(id);
  expect(device.shows(id).pages).toMatchObject([
    { 'image-01': '', 'text-01': '' },
    { 'image-01': 'sea', 'image-02': 'sun' },
    { 'image-01': '', 'text-01': '' },
  ]);
  relay({ id, one, two });
  device.write(id, two, 'Home');
  await device.photoBookIsSent(id);
  expect(await atService(id)).toEqual(device.shows(id));
  const [first, second] = (await device.photoBookService.getPhotoBookPages(id))![one]!.e;
  expect([first?.content, second?.content]).toEqual([paths[0], `user/${uid}/userpictures/sun.jpg`]);
});

describe('one photo in an empty place leaves the others of the book as they are:', () => {
  const secondPhoto = async (id: string) => {
    const { order } = device.books().photoBooks[id]!;
    device.putPhoto(await device.takePhoto(id), order[0]!, 'image-02');
    const shown = device.shows(id);
    const photo = expect.stringMatching(/./);
    expect(shown.pages[1]).toMatchObject({ 'image-01': photo, 'image-02': photo });
    await device.photoBookIsSent(id);
    expect(await atService(id)).toEqual(shown);
  };

  test('a photo set that becomes a book while it is open', async () => {
    const [id, pageId] = [device.random.uuid(), device.random.uuid()];
    const uid = device.store.getState().owner.uid;
    const image = (content: string) => [
      { id: 'image-01', type: 'image', content },
      { id: 'image-02', type: 'image', content: '' },
    ];
    const write = async (status: string, content: string, seconds: number) => {
      await backend.write(`documents/storiesV2/${id}/pages/${pageId}`, {
        tId: 'classic-a',
        e: image(content),
      });
      const pdfCover = { id: '', tId: 'classic2-cover', e: image(content).slice(0, 1) };
      const updated = { v: '3.24.0', date: { _seconds: seconds, _nanoseconds: 0 } };
      const book = { userId: uid, status, title: '', order: [pageId], pdfCover, updated, created: updated };
      await backend.write(`documents/storiesV2/${id}`, book);
    };
    await write('pending', 'preparing', 1);
    await device.refreshPhotoBook(id);
    expect(device.books().photoBookPages[pageId]?.e[0]?.content).toBe('preparing');

    await write('ready', `user/${uid}/userpictures/sea.jpg`, 2);
    await until(() => device.books().photoBookPages[pageId]?.e[0]?.content === 'sea');
    await secondPhoto(id);
  });

  test('a copy', async () => {
    const book = await sentBook();
    const copy = device.random.uuid();
    await device.photoBookService.copyPhotoBook(book.id, copy);
    await device.refreshPhotoBook(copy);
    await secondPhoto(copy);
  });

  test('another device', async () => {
    const { id } = await sentBook();
    await device.close();
    device = await openDevice();
    await device.refreshPhotoBook(id);
    await secondPhoto(id);
  });
});

test('a book that is ordered or deleted on another device is so here, too, whatever was unsent', async () => {
  const [ordered, deleted] = [await sentBook(), await sentBook()];
  const there = await openDevice();
  device.setOffline(true);
  for (const { id, one } of [ordered, deleted]) device.write(id, one, 'Too late');
  await there.photoBookService.deletePhotoBook(deleted.id);
  const book = await there.photoBookService.getPhotoBookById(ordered.id);
  await backend.write(`documents/storiesV2/${ordered.id}`, { ...book, status: 'closed' });
  await there.close();

  device.setOffline(false);
  await until(() => device.isSent(ordered.id) && !device.books().photoBooks[deleted.id]);
  // Nobody asks for it any more.
  await device.atRest(deleted.id);
  expect(Object.keys(device.books().failures).filter((key) => key.startsWith(deleted.id))).toEqual([]);
  expect(await atService(ordered.id)).toEqual(device.shows(ordered.id));
  expect(JSON.stringify(device.store.getState().toasts)).toContain('ordered in the meantime');
});

test('a member who comes back finds what was unsent, and it goes up', async () => {
  const { id, one } = await sentBook();
  const { uid } = device.store.getState().owner;
  device.setOffline(true);
  device.write(id, one, 'Later');
  const shown = device.shows(id);
  device.store.dispatch(device.resetMemberSlices(uid));
  expect(device.books().photoBooks).toEqual({});

  device.store.dispatch(device.workTakenUp(uid));
  device.store.dispatch(device.setOwner(uid));
  expect(device.shows(id)).toEqual(shown);
  device.setOffline(false);
  await until(() => device.isSent(id));
  expect(await atService(id)).toEqual(shown);
});

test('a photo that two books show waits with the one for its member, and stays when the other is deleted', async () => {
  const [one, other] = [await sentBook(), await sentBook()];
  const photo = await device.takePhoto(one.id);
  device.putPhoto(photo, one.one);
  device.putPhoto(photo, other.one);
  await device.photoBookIsSent(one.id);
  await device.crop(other.id, other.one);
  await device.photoBookIsSent(other.id);
  const { croppedContent = '' } = device.books().photoBookPages[other.one]!.e[0]!;
  expect(device.pictureOf(photo, croppedContent).file).toContain(other.id);

  device.setOffline(true);
  device.write(other.id, other.two, 'Later');
  const { uid } = device.store.getState().owner;
  device.store.dispatch(device.resetMemberSlices(uid));
  device.store.dispatch(device.workTakenUp(uid));
  device.store.dispatch(device.setOwner(uid));
  expect(device.books().photos).toHaveProperty(photo.identifier);

  device.setOffline(false);
  await device.refreshPhotoBook(one.id);
  device.store.dispatch(device.photoBookDeleted({ photoBookId: one.id }));
  expect(device.books().photos).toHaveProperty(photo.identifier);
});

test('a changed place writes its spread, and not the book', async () => {
  const { id, one } = await sentBook();
  device.setOffline(true);
  await device.persistor.flush();
  const before = new Map(device.storage);
  device.write(id, one, 'Sand');
  await device.persistor.flush();
  const written = [...device.storage].filter(([key, text]) => before.get(key) !== text);
  const ofBooks = written.map(([key]) => key).filter((key) => key.includes('/photoBooks/'));
  expect(ofBooks).toEqual([expect.stringContaining(`photoBookPages/${one}`)]);
  device.setOffline(false);
});

test('a photo that was taken out of a book leaves the storage when the book is opened again, unless a place shows it', async () => {
  const { id, one, two } = await sentBook();
  const [kept, out] = [await device.takePhoto(id), await device.takePhoto(id)];
  device.putPhoto(kept, one);
  device.putPhoto(kept, two);
  device.putPhoto(out, two, 'image-02');
  await device.photoBookIsSent(id);
  const isStored = ({ identifier }: typeof kept) =>
    device.cloudFiles
      .ref(device.getPhotoBooksPicturesRef(id, `${identifier}.jpg`))
      .metadata()
      .then(
        () => true,
        () => false,
      );
  expect([await isStored(kept), await isStored(out)]).toEqual([true, true]);

  const changes = { 'image-01': device.emptied, 'image-02': device.emptied };
  device.store.dispatch(device.photoBookElementsChanged({ photoBookId: id, pageId: two, changes }));
  await device.photoBookIsSent(id);
  expect(await isStored(out)).toBe(true);
  await device.refreshPhotoBook(id);
  await until(() => !device.books().photos[out.identifier]);
  expect([await isStored(kept), await isStored(out)]).toEqual([true, false]);
});

test('a sequence that is refused is marked on the cover; another one has its own try', async () => {
  const { id, one, two } = await sentBook();
  const cover = () => device.selectPageState(device.store.getState(), { photoBookId: id, pageId: '' });
  await backend.fault({ method: 'PATCH', path: id, status: 400, times: 2 });
  device.store.dispatch(device.photoBookChanged({ id, order: [two, one] }));
  await until(() => cover() === 'error');
  await expect(device.photoBookIsSent(id)).rejects.toThrow();
  const { id: three } = device.addPage(id);
  device.store.dispatch(device.photoBookChanged({ id, order: [three, two, one] }));
  expect(cover()).toBe('synced');
  await until(() => device.isSent(id));
  expect(await atService(id)).toEqual(device.shows(id));
});

test('what the service does not keep, or believes to be changed elsewhere each time, is not sent for ever', async () => {
  const { id, one, two } = await sentBook();
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    const response = await fetch(...request);
    if (!String(request[0]).endsWith('/pages')) return response;
    const { [two]: page, ...pages } = await response.json();
    return Response.json({ ...pages, [two]: { ...page, e: page.e.slice(1) } });
  };
  await expect(device.photoBookIsSent(id)).rejects.toThrow('does not keep');
  globalThis.fetch = fetch;
  await device.photoBookIsSent(id);

  await backend.fault({ method: 'PATCH', path: `${one}/image-02`, status: 409, times: 1000 });
  device.putPhoto(await device.takePhoto(id), one, 'image-02');
  await device.atRest(id);
  expect(device.isSent(id)).toBe(false);
});
