import type { photoBookService } from '@/core/backend/catalogue';
import { isEditable } from '../model/bookKinds';
import { changedElements, isStored, toRemoteElement, toRemoteElements } from '../model/serverForm';
import { newStamp } from '../model/stamps';
import type { PhotoBooksSlice, RecordChanges } from '../photoBooks/slice';
import type {
  PhotoBook,
  PhotoBookElement,
  PhotoBookPage,
  PhotoBookPhoto,
  RemotePage,
  RemotePhotoBook,
} from '../photoBooks/types';

/** One request that brings the service closer to what the member sees. */
export interface Change {
  /** What it concerns, for failures. */
  key: string;
  /** From the moment that the request leaves until it is answered nobody knows what the service has. */
  before: RecordChanges;
  send(service: typeof photoBookService): Promise<unknown>;
  after: RecordChanges;
  /** It replaces a whole page: what others have just put there must be known. */
  isReplacement?: boolean;
  /** When the service says that it was deleted there. */
  gone?: RecordChanges;
}

/** An empty `pageId` is the cover. */
export const keyOf = (photoBookId: string, pageId?: string, elementId?: string): string =>
  [photoBookId, pageId === '' ? 'cover' : pageId, elementId].filter(Boolean).join('/');

export const photoKey = (photoBookId: string, identifier: string) => keyOf(photoBookId, 'photo', identifier);

export const pagesOf = ({ photoBookPages }: PhotoBooksSlice, { order }: PhotoBook): PhotoBookPage[] =>
  order.flatMap((id) => photoBookPages[id] ?? []);

export const remotePageOf = (
  state: PhotoBooksSlice,
  photoBookId: string,
  pageId: string,
): RemotePage | undefined =>
  pageId ? state.remotePhotoBookPages[pageId] : state.remotePhotoBooks[photoBookId]?.pdfCover;

/** Whether single places of the page can be sent. */
export const hasSameLayout = (page: PhotoBookPage, remote?: RemotePage): remote is RemotePage =>
  remote !== undefined &&
  !remote.isNew &&
  remote.tId === page.tId &&
  page.e.every(({ id, editable }) => editable === false || remote.e.some((element) => element.id === id));

const remoteBook = (
  state: PhotoBooksSlice,
  id: string,
  changes: Partial<RemotePhotoBook>,
): RecordChanges => ({
  remotePhotoBooks: { [id]: { ...state.remotePhotoBooks[id], id, ...changes } },
});

const remotePage = (state: PhotoBooksSlice, pageId: string, page: RemotePage): RecordChanges =>
  pageId
    ? { remotePhotoBookPages: { [pageId]: page } }
    : remoteBook(state, page.photoBookId, { pdfCover: page });

/** Its spreads follow by themselves, and each finds its place in the sequence. */
function newBook(state: PhotoBooksSlice, photoBook: PhotoBook): Change {
  const { id, title, metadata, pdfCover } = photoBook;
  const cover = pdfCover && { ...pdfCover, e: toRemoteElements(pdfCover, state.photos) };
  const known = { id, title, metadata, order: [] };
  return {
    key: keyOf(id),
    before: { remotePhotoBooks: { [id]: { id, isNew: true } } },
    gone: { remotePhotoBooks: { [id]: { id } } },
    send: (service) => service.createPhotoBook({ ...photoBook, order: [], pdfCover: cover }),
    after: {
      remotePhotoBooks: {
        [id]: { ...known, ...(cover && { pdfCover: { photoBookId: id, tId: cover.tId, e: cover.e } }) },
      },
    },
  };
}

export const nothingOf = (ids: string[]) => Object.fromEntries(ids.map((id) => [id, undefined]));

/** Nothing of a book is left. */
export function withoutBook(state: PhotoBooksSlice, photoBookId: string): RecordChanges {
  const known = Object.keys(state.remotePhotoBookPages).filter(
    (id) => state.remotePhotoBookPages[id]?.photoBookId === photoBookId,
  );
  return {
    photoBooks: nothingOf([photoBookId]),
    photoBookPages: nothingOf([...known, ...(state.photoBooks[photoBookId]?.order ?? [])]),
    remotePhotoBooks: nothingOf([photoBookId]),
    remotePhotoBookPages: nothingOf(known),
    deletions: nothingOf([photoBookId, ...known]),
  };
}

const deletedBook = (state: PhotoBooksSlice, photoBookId: string): Change => ({
  key: keyOf(photoBookId),
  before: {},
  send: (service) => service.deletePhotoBook(photoBookId),
  after: withoutBook(state, photoBookId),
});

/** A new page, or one on another layout. */
function wholePage(state: PhotoBooksSlice, photoBookId: string, page: PhotoBookPage): Change {
  const { id, tId, created, updated } = page;
  const known = remotePageOf(state, photoBookId, id);
  const isNew = !known || known.isNew;
  const e = toRemoteElements(page, state.photos);
  const sent = { id, tId, e, ...(created && { created }), updated: updated ?? created };
  const after = remotePage(state, id, { photoBookId, tId, e });
  const { order } = state.remotePhotoBooks[photoBookId] ?? {};
  // The service puts it at the end.
  const longer = id && isNew && order && !order.includes(id) && { order: [...order, id] };
  return {
    key: keyOf(photoBookId, id),
    isReplacement: !isNew,
    before: remotePage(state, id, { photoBookId, e: [], ...(id && isNew && { isNew }) }),
    gone: remotePage(state, id, { photoBookId, e: [] }),
    send(service) {
      if (!id) return service.patchPhotoBook({ id: photoBookId, pdfCover: sent, updated: newStamp() });
      return isNew
        ? service.createPhotoBookPage(photoBookId, sent)
        : service.patchPhotoBookPage(photoBookId, id, sent);
    },
    after: longer ? { ...after, ...remoteBook(state, photoBookId, longer) } : after,
  };
}

/** The places whose files are in the storage. The others follow when theirs are. */
function* places(state: PhotoBooksSlice, photoBookId: string, page: PhotoBookPage): Generator<Change> {
  const remote = remotePageOf(state, photoBookId, page.id);
  if (!hasSameLayout(page, remote)) return;
  for (const element of changedElements(page, remote.e)) {
    const isReady = element.type === 'text' || !element.content || isStored(element, state.photos);
    const known = remote.e.find(({ id }) => id === element.id);
    const isGivenUp = state.photos[element.content]?.isGivenUp && (known?.content || known?.isUnknown);
    if (!isReady && !isGivenUp) continue;
    const sent = toRemoteElement(element, state.photos);
    const withElement = (changed: RemotePage['e'][number]) =>
      remotePage(state, page.id, {
        ...remote,
        e: remote.e.map((one) => (one.id === changed.id ? changed : one)),
      });
    yield {
      key: keyOf(photoBookId, page.id, element.id),
      before: withElement({ ...sent, isUnknown: true }),
      send: (service) => service.patchPhotoBookPageElement(photoBookId, page.id || 'cover', element.id, sent),
      after: withElement(sent),
    };
  }
}

const isSameList = (one: string[], other: string[]) =>
  one.length === other.length && one.every((id, place) => id === other[place]);

/** The sequence in which the service should have its spreads; undefined when it has. */
export function changedOrder(state: PhotoBooksSlice, book: PhotoBook, remote: RemotePhotoBook) {
  // A new spread finds its place once it is there.
  const order = book.order.filter((id) => !state.photoBookPages[id] || state.remotePhotoBookPages[id]);
  const known = remote.order?.filter((id) => !state.deletions[id]);
  return known && isSameList(order, known) ? undefined : order;
}

/** What of the metadata the service lacks. */
export const changedMetadata = ({ metadata = {} }: PhotoBook, remote: RemotePhotoBook) =>
  Object.entries(metadata).filter(
    ([name, value]) => JSON.stringify(value) !== JSON.stringify(remote.metadata?.[name]),
  );

function* bookFields(state: PhotoBooksSlice, book: PhotoBook, remote: RemotePhotoBook): Generator<Change> {
  const { id, title, metadata = {} } = book;
  const change = <Field extends 'order' | 'title' | 'metadata'>(
    field: Field,
    value: PhotoBook[Field],
  ): Change => ({
    key: keyOf(id, field),
    before: remoteBook(state, id, { [field]: undefined }),
    send: (service) => service.patchPhotoBook({ id, [field]: value, updated: newStamp() }),
    after: remoteBook(state, id, { [field]: value }),
  });
  const order = changedOrder(state, book, remote);
  if (order) yield change('order', order);
  if (title !== remote.title) yield change('title', title);
  if (changedMetadata(book, remote).length) yield change('metadata', metadata);
}

const deletedPage = (state: PhotoBooksSlice, photoBookId: string, pageId: string): Change => ({
  key: keyOf(photoBookId, pageId),
  before: {},
  send: (service) => service.deletePhotoBookPage(photoBookId, pageId),
  after: {
    remotePhotoBookPages: { [pageId]: undefined },
    deletions: { [pageId]: undefined },
    ...remoteBook(state, photoBookId, {
      order: state.remotePhotoBooks[photoBookId]?.order?.filter((id) => id !== pageId),
    }),
  },
});

/** What of a book differs from what the service has, in the sequence in which it is sent. */
export function* differences(state: PhotoBooksSlice, photoBookId: string): Generator<Change> {
  const { photoBooks, remotePhotoBooks, deletions } = state;
  const book = photoBooks[photoBookId];
  const remote = remotePhotoBooks[photoBookId];
  if (deletions[photoBookId]) {
    yield deletedBook(state, photoBookId);
    return;
  }
  if (!book || !isEditable(book)) return;
  if (!remote || remote.isNew) {
    // Nothing else can be there without the book.
    yield newBook(state, book);
    return;
  }
  const pages = pagesOf(state, book);
  const cover = book.pdfCover ? [{ ...book.pdfCover, id: '' }] : [];
  for (const page of [...pages, ...cover]) {
    if (!hasSameLayout(page, remotePageOf(state, photoBookId, page.id)))
      yield wholePage(state, photoBookId, page);
  }
  for (const page of [...cover, ...pages]) yield* places(state, photoBookId, page);
  yield* bookFields(state, book, remote);
  for (const [pageId, bookId] of Object.entries(deletions)) {
    if (bookId === photoBookId) yield deletedPage(state, photoBookId, pageId);
  }
}

/** The photos on the pages of a book, each as its place shows it. */
export const photosIn = (state: PhotoBooksSlice, book: PhotoBook): PhotoBookElement[] =>
  [...(book.pdfCover ? [book.pdfCover] : []), ...pagesOf(state, book)].flatMap(({ e }) =>
    e.filter(({ type, editable, content }) => type === 'image' && editable !== false && content),
  );

/** Photos that only this device has. Nobody waits for those without which the member has ordered. */
export const photosToUpload = (state: PhotoBooksSlice, photoBookId: string): PhotoBookPhoto[] => {
  const book = state.photoBooks[photoBookId];
  if (!book || !isEditable(book)) return [];
  return photosIn(state, book).flatMap((element) => {
    const photo = state.photos[element.content];
    return photo && !isStored(element, state.photos) ? [photo] : [];
  });
};

/** The books of which only this device has something. */
export const unsentBooks = (state: PhotoBooksSlice): string[] =>
  [...new Set([...Object.keys(state.photoBooks), ...Object.values(state.deletions)])].filter((id) =>
    isUnsent(state, id),
  );

/** Whether only this device has something of the book. */
export const isUnsent = (state: PhotoBooksSlice, photoBookId: string): boolean =>
  !differences(state, photoBookId).next().done ||
  photosToUpload(state, photoBookId).some(({ isGivenUp }) => !isGivenUp);
