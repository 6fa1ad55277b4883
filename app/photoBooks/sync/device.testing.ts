import type { KeyValueStore } from '@/platform/keyValueStore/types';
import type { LayoutTemplate, TemplateElement } from '../layouts/types';
import type { PhotoBook, PhotoBookElement, PhotoBookPhoto } from '../photoBooks/types';

// Expo sets a trap here when it is loaded, and would step into it when it is loaded again.
Object.assign(globalThis, { __fbBatchedBridgeConfig: undefined });

const position = { top: 0, left: 0, width: 400, height: 300 };

const place = (id: string): TemplateElement => ({
  id,
  type: id.startsWith('image') ? 'image' : 'text',
  editable: true,
  position,
});

const layout = (id: string, places: string[], type: LayoutTemplate['type'] = 'page'): LayoutTemplate => ({
  id,
  type,
  category: 'classic',
  'pdf-square': { id, width: 850, height: 850, elements: places.map(place) },
});

export const layouts = Object.fromEntries(
  [
    layout('classic2-cover', ['image-01', 'text-01'], 'cover'),
    layout('classic-a', ['image-01', 'image-02', 'text-01']),
    layout('classic-b', ['image-01', 'image-02', 'image-03', 'text-01', 'text-02']),
  ].map((one) => [one.id, one]),
);

const fileName = (path: string) => path.split('/').at(-1)!.split('.')[0];

/** By place, in words that are the same for the device and the service. */
export const contentsOf = (elements: PhotoBookElement[]) =>
  Object.fromEntries(
    elements.map(({ id, content, croppedContent = '', pos }) => [
      id,
      [fileName(content), fileName(croppedContent), content && pos?.scale].filter(Boolean).join(' '),
    ]),
  );

/** A book as the service has it, in the words of `shows`. */
export async function atService(id: string) {
  const { photoBookService } =
    require('@/core/backend/catalogue') as typeof import('@/core/backend/catalogue');
  const { title, order, pdfCover } = await photoBookService.getPhotoBookById(id);
  const spreads = await photoBookService.getPhotoBookPages(id);
  const pages = [pdfCover!, ...order.map((pageId) => spreads![pageId]!)];
  return { title, pages: pages.map(({ id, tId, e }) => ({ id, tId, ...contentsOf(e) })) };
}

/** What a device has stored; a restart of the app reads it again. */
export type Storage = Map<string, string>;

const keyValueStoreIn = (storage: Storage): KeyValueStore => ({
  get: async (key) => storage.get(key) ?? null,
  set: async (key, text) => void storage.set(key, text),
  remove: async (key) => void storage.delete(key),
  keys: async () => [...storage.keys()],
  read: async (beginning) => [...storage].filter(([key]) => key.startsWith(beginning)),
  async write(entries) {
    for (const [key, text] of entries) text === null ? storage.delete(key) : storage.set(key, text);
  },
  lastWords: { read: () => null, write() {} },
});

/** The app, loaded anew. */
const loadApp = () => ({
  ...(require('@/core/store') as typeof import('@/core/store')),
  ...(require('@/core/store/rootReducer') as typeof import('@/core/store/rootReducer')),
  ...(require('@/core/backend/catalogue') as typeof import('@/core/backend/catalogue')),
  ...(require('@/account/session/owner') as typeof import('@/account/session/owner')),
  ...(require('@/platform/auth') as typeof import('@/platform/auth')),
  ...(require('@/platform/cloudFiles') as typeof import('@/platform/cloudFiles')),
  ...(require('@/platform/connectivity') as typeof import('@/platform/connectivity')),
  ...(require('@/platform/files') as typeof import('@/platform/files')),
  ...(require('@/platform/files/contents') as typeof import('@/platform/files/contents')),
  ...(require('@/platform/random') as typeof import('@/platform/random')),
  ...(require('../layouts/slice') as typeof import('../layouts/slice')),
  ...(require('../model/building') as typeof import('../model/building')),
  ...(require('../model/placing') as typeof import('../model/placing')),
  ...(require('../photoBooks/slice') as typeof import('../photoBooks/slice')),
  ...(require('../photos/bookFiles') as typeof import('../photos/bookFiles')),
  ...(require('../photos/fetching') as typeof import('../photos/fetching')),
  ...(require('./unsent') as typeof import('./unsent')),
  ...(require('./following') as typeof import('./following')),
  ...(require('./repairing') as typeof import('./repairing')),
  ...(require('./resourceStates') as typeof import('./resourceStates')),
  ...(require('./road') as typeof import('./road')),
  ...(require('./uploads') as typeof import('./uploads')),
  ...(require('./verification') as typeof import('./verification')),
  ...(require('./writer') as typeof import('./writer')),
});

/**
 * A device of the member who is signed in: a copy of the app with a store of its own. Only the files are the same for
 * all devices of a test.
 */
export async function openDevice(storage: Storage = new Map()) {
  jest.resetModules();
  jest.doMock('@/platform/keyValueStore', () => ({ keyValueStore: keyValueStoreIn(storage) }));
  const app = loadApp();
  const { store, persistor } = app;
  await new Promise<void>((resolve) => {
    if (persistor.isRestored()) resolve();
    else persistor.onRestore(resolve);
  });
  const uid = app.auth.current()?.uid ?? '';
  store.dispatch(app.layoutsLoaded(layouts));
  store.dispatch(app.setOwner(uid));
  const isOffline = jest.spyOn(app.connectivity, 'isOffline').mockReturnValue(false);
  const stop = app.followPhotoBooks();
  const books = () => store.getState().photoBooks;

  /** A photo as the member has just chosen it: its file is here, the storage does not have it. */
  async function takePhoto(photoBookId: string, hasFile = true): Promise<PhotoBookPhoto> {
    const identifier = app.random.uuid();
    const originalReference = `ph://${identifier}`;
    const photo = { identifier, photoBookId, extension: 'jpg', width: 800, height: 600, originalReference };
    if (hasFile) await app.contents.write(app.wholePhotoFile(photo), new Blob([photo.identifier]));
    return photo;
  }

  return {
    ...app,
    storage,
    books,
    takePhoto,
    isSent: (photoBookId: string) => !app.isUnsent(books(), photoBookId),
    /** The program ends. Resolves with what the next one finds. */
    async close(): Promise<Storage> {
      stop();
      isOffline.mockReturnValue(true);
      await persistor.flush();
      return new Map(storage);
    },
    setOffline(offline: boolean) {
      isOffline.mockReturnValue(offline);
      if (!offline) store.dispatch(app.resumePhotoBooks());
    },
    /** From the next request on that has no answer there is no connection. Resolves when that has happened. */
    loseConnectionAtFailure(): Promise<void> {
      const { fetch } = globalThis;
      return new Promise((resolve) => {
        globalThis.fetch = (...request) =>
          fetch(...request).catch((error) => {
            globalThis.fetch = fetch;
            isOffline.mockReturnValue(true);
            resolve();
            throw error;
          });
      });
    },
    newBook(): PhotoBook {
      const book = app.createPhotoBookFromTemplate(layouts, 'classic', uid);
      store.dispatch(app.photoBookChanged(book));
      return book;
    },
    addPage(photoBookId: string, tId = 'classic-a') {
      const page = app.createPageFromTemplate(layouts[tId]!);
      store.dispatch(app.photoBookPagesAdded({ photoBookId, pages: [page] }));
      return page;
    },
    /** Puts a photo into a place; an empty `pageId` is the cover. */
    putPhoto(photo: PhotoBookPhoto, pageId: string, elementId = 'image-01') {
      const { photoBookId } = photo;
      const page = pageId ? books().photoBookPages[pageId] : books().photoBooks[photoBookId]?.pdfCover;
      const template = layouts[page?.tId ?? '']!;
      const changes = app.filledWith(photo, place(elementId), template, books().photoBooks[photoBookId]!);
      store.dispatch(app.photoBookElementChanged({ photoBookId, pageId, elementId, changes, photo }));
    },
    /** Cuts something out of the photo in a place, as the cropper does. */
    async crop(photoBookId: string, pageId: string, elementId = 'image-01') {
      const page = pageId ? books().photoBookPages[pageId] : books().photoBooks[photoBookId]?.pdfCover;
      const photo = books().photos[page?.e.find(({ id }) => id === elementId)?.content ?? ''];
      if (!photo) return undefined;
      const name = `crop_${pageId}_${elementId}_${photo.identifier}_${app.random.uuid()}.jpg`;
      await app.contents.write(app.fileOfBook(photoBookId, name), new Blob([name]));
      const { width, height } = photo;
      const changes = {
        croppedContent: app.getPhotoBooksPicturesRef(photoBookId, name),
        pos: { x: 0, y: 0, r: 0, scale: 1, width, height },
      };
      const cropped = { ...photo, unsentCrops: [...(photo.unsentCrops ?? []), name] };
      store.dispatch(
        app.photoBookElementChanged({ photoBookId, pageId, elementId, changes, photo: cropped }),
      );
      return photo.identifier;
    },
    /** What the member sees: the text or photo in each place, page by page, the cover first. */
    shows(photoBookId: string) {
      const { photoBooks, photoBookPages } = books();
      const { title, order, pdfCover } = photoBooks[photoBookId]!;
      const pages = [pdfCover!, ...order.map((id) => photoBookPages[id]!)];
      return { title, pages: pages.map(({ id, tId, e }) => ({ id, tId, ...contentsOf(e) })) };
    },
    write(photoBookId: string, pageId: string, content: string, elementId = 'text-01') {
      const changes = { content };
      store.dispatch(app.photoBookElementChanged({ photoBookId, pageId, elementId, changes }));
    },
  };
}

export type TestDevice = Awaited<ReturnType<typeof openDevice>>;
