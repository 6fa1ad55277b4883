import type { LayoutTemplate, TemplateElement } from '../layouts/types';
import type { PhotoBooksSlice } from '../photoBooks/slice';
import type { ElementPlace, PhotoBook, PhotoBookElement, PhotoBookPhoto } from '../photoBooks/types';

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
  const pages = [pdfCover!, ...order.map((pageId) => spreads[pageId]!)];
  return { title, pages: pages.map(({ id, tId, e }) => ({ id, tId, ...contentsOf(e) })) };
}

/**
 * A device of the member who is signed in: a copy of the app with a store of its own, or with what the last run of the
 * app has stored. Devices share the storage of the page, and so the files.
 */
export function openDevice(stored?: PhotoBooksSlice) {
  jest.resetModules();
  const { store } = require('@/core/store') as typeof import('@/core/store');
  const { auth } = require('@/platform/auth') as typeof import('@/platform/auth');
  const { connectivity } = require('@/platform/connectivity') as typeof import('@/platform/connectivity');
  const { contents } = require('@/platform/files/contents') as typeof import('@/platform/files/contents');
  const { random } = require('@/platform/random') as typeof import('@/platform/random');
  const actions = require('../photoBooks/slice') as typeof import('../photoBooks/slice');
  const building = require('../model/building') as typeof import('../model/building');
  const placing = require('../model/placing') as typeof import('../model/placing');
  const bookFiles = require('../photos/bookFiles') as typeof import('../photos/bookFiles');
  const road = require('./road') as typeof import('./road');
  const following = require('./following') as typeof import('./following');
  const { setOwner } = require('@/account/session/owner') as typeof import('@/account/session/owner');
  const { layoutsLoaded } = require('../layouts/slice') as typeof import('../layouts/slice');

  const catalogue = require('@/core/backend/catalogue') as typeof import('@/core/backend/catalogue');
  const rootReducer = require('@/core/store/rootReducer') as typeof import('@/core/store/rootReducer');
  const differences = require('./differences') as typeof import('./differences');

  const { uploadsOf } = require('./uploads') as typeof import('./uploads');
  const { selectElementState } = require('./resourceStates') as typeof import('./resourceStates');
  const { verifyPhotoBook } = require('./verification') as typeof import('./verification');
  const { cloudFiles } = require('@/platform/cloudFiles') as typeof import('@/platform/cloudFiles');

  const uid = auth.current()?.uid ?? '';
  if (stored) {
    const photoBooks = actions.photoBooksAtRest(JSON.parse(JSON.stringify(stored)));
    store.dispatch(rootReducer.restored({ photoBooks }));
  }
  store.dispatch(layoutsLoaded(layouts));
  store.dispatch(setOwner(uid));
  const isOffline = jest.spyOn(connectivity, 'isOffline').mockReturnValue(false);
  const stop = following.followPhotoBooks();
  const books = () => store.getState().photoBooks;

  /** A photo as the member has just chosen it: its file is here, the storage does not have it. */
  async function takePhoto(photoBookId: string, hasFile = true): Promise<PhotoBookPhoto> {
    const photo = { identifier: random.uuid(), photoBookId, extension: 'jpg', width: 800, height: 600 };
    if (hasFile) await contents.write(bookFiles.wholePhotoFile(photo), new Blob([photo.identifier]));
    return photo;
  }

  return {
    ...rootReducer,
    ...catalogue.photoBookService,
    setOwner,
    uuid: random.uuid,
    cloudFiles,
    verifyPhotoBook,
    uploads: (photoBookId: string) => uploadsOf(photoBookId).length,
    stateOf: (place: ElementPlace) => selectElementState(store.getState(), place),
    store,
    books,
    road,
    actions,
    building,
    stop,
    takePhoto,
    isSent: (photoBookId: string) => !differences.isUnsent(books(), photoBookId),
    setOffline(offline: boolean) {
      isOffline.mockReturnValue(offline);
      if (!offline) store.dispatch(following.resumePhotoBooks());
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
      const book = building.createPhotoBookFromTemplate(layouts, 'classic', uid);
      store.dispatch(actions.photoBookChanged(book));
      return book;
    },
    addPage(photoBookId: string, tId = 'classic-a') {
      const page = building.createPageFromTemplate(layouts[tId]!);
      store.dispatch(actions.photoBookPagesAdded({ photoBookId, pages: [page] }));
      return page;
    },
    /** Puts a photo into a place; an empty `pageId` is the cover. */
    putPhoto(photo: PhotoBookPhoto, pageId: string, elementId = 'image-01') {
      const { photoBookId } = photo;
      const page = pageId ? books().photoBookPages[pageId] : books().photoBooks[photoBookId]?.pdfCover;
      const template = layouts[page?.tId ?? '']!;
      const changes = placing.filledWith(photo, place(elementId), template, books().photoBooks[photoBookId]!);
      store.dispatch(actions.photoBookElementChanged({ photoBookId, pageId, elementId, changes, photo }));
    },
    /** Cuts something out of the photo in a place, as the cropper does. */
    async crop(photoBookId: string, pageId: string, elementId = 'image-01') {
      const page = pageId ? books().photoBookPages[pageId] : books().photoBooks[photoBookId]?.pdfCover;
      const photo = books().photos[page?.e.find(({ id }) => id === elementId)?.content ?? ''];
      if (!photo) return undefined;
      const identifier = `crop_${pageId}_${elementId}_${photo.identifier}_${random.uuid()}`;
      const name = `${identifier}.jpg`;
      await contents.write(bookFiles.fileOfBook(photoBookId, name), new Blob([name]));
      const { width, height } = photo;
      const changes = {
        croppedContent: bookFiles.getPhotoBooksPicturesRef(photoBookId, name),
        pos: { x: 0, y: 0, r: 0, scale: 1, width, height },
      };
      const cropped = { ...photo, croppedPhoto: { identifier, extension: 'jpg' } };
      store.dispatch(
        actions.photoBookElementChanged({ photoBookId, pageId, elementId, changes, photo: cropped }),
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
      store.dispatch(actions.photoBookElementChanged({ photoBookId, pageId, elementId, changes }));
    },
  };
}

export type TestDevice = ReturnType<typeof openDevice>;
