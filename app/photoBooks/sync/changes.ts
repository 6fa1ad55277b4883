import type { photoBookService } from '@/core/backend/catalogue';
import { toRemoteElement, toRemoteElements } from '../model/serverForm';
import { newStamp } from '../model/stamps';
import type { PhotoBooksSlice, RecordChanges } from '../photoBooks/slice';
import type {
  BookField,
  PhotoBook,
  PhotoBookElement,
  PhotoBookPage,
  RemoteElement,
  RemotePage,
  RemotePhotoBook,
} from '../photoBooks/types';
import { keyOf, remotePageOf, toRemotePage, withoutBook } from './records';

/** One request that brings the service closer to what the member sees. */
export interface Change {
  /** What it concerns, for failures. */
  key: string;
  /** From the moment that the request leaves until it is answered nobody knows what the service has. */
  before: RecordChanges;
  send(service: typeof photoBookService): Promise<unknown>;
  after: RecordChanges;
  /** What the service had of the page that it changes. */
  known?: RemotePage;
  /** It replaces a whole page: what others have just put there must be known. */
  isReplacement?: boolean;
  /**
   * What to note when the service answers that it is not there. It then counts as deleted elsewhere, and the next reading
   * removes it here.
   */
  gone?: RecordChanges;
}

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
export function newBook(state: PhotoBooksSlice, photoBook: PhotoBook): Change {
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
        [id]: { ...known, ...(cover && { pdfCover: toRemotePage(id, cover) }) },
      },
    },
  };
}

export const deletedBook = (state: PhotoBooksSlice, photoBookId: string): Change => ({
  key: keyOf(photoBookId),
  before: {},
  send: (service) => service.deletePhotoBook(photoBookId),
  after: withoutBook(state, photoBookId),
});

/** A new page, or one on another layout. */
export function wholePage(state: PhotoBooksSlice, photoBookId: string, page: PhotoBookPage): Change {
  const { id, tId, created, updated } = page;
  const known = remotePageOf(state, photoBookId, id);
  const isNew = !known || known.isNew;
  const e = toRemoteElements(page, state.photos);
  const sent = { id, tId, e, ...(created && { created }), updated: updated ?? created };
  const next = toRemotePage(photoBookId, sent);
  const after = remotePage(state, id, next);
  const { order } = state.remotePhotoBooks[photoBookId] ?? {};
  // The service puts it at the end.
  const longer = id && isNew && order && !order.includes(id) && { order: [...order, id] };
  return {
    key: keyOf(photoBookId, id),
    isReplacement: !isNew,
    known,
    before: remotePage(state, id, {
      ...(known ?? { photoBookId, e: [], ...(id && { isNew: true }) }),
      sent: next,
    }),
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

/** The content of one place; while its file is not in the storage, nothing. */
export function changedPlace(
  state: PhotoBooksSlice,
  pageId: string,
  element: PhotoBookElement,
  remote: RemotePage,
): Change {
  const { photoBookId } = remote;
  const sent = toRemoteElement(element, state.photos);
  const withPlace = (changed: (old: RemoteElement) => RemoteElement): RemotePage => ({
    ...remote,
    e: remote.e.map((old) => (old.id === element.id ? changed(old) : old)),
  });
  const unknown = withPlace((old) => ({ ...old, isUnknown: true }));
  const next = withPlace(() => sent);
  return {
    key: keyOf(photoBookId, pageId, element.id),
    known: remote,
    before: remotePage(state, pageId, { ...unknown, sent: next }),
    send: (service) => service.patchPhotoBookPageElement(photoBookId, pageId || 'cover', element.id, sent),
    after: remotePage(state, pageId, next),
  };
}

export const changedField = <Field extends BookField>(
  state: PhotoBooksSlice,
  id: string,
  field: Field,
  value: PhotoBook[Field],
): Change => ({
  key: keyOf(id, field),
  before: remoteBook(state, id, { [field]: undefined }),
  send: (service) => service.patchPhotoBook({ id, [field]: value, updated: newStamp() }),
  after: remoteBook(state, id, { [field]: value }),
});

export const deletedPage = (state: PhotoBooksSlice, photoBookId: string, pageId: string): Change => ({
  key: keyOf(photoBookId, pageId),
  before: {},
  gone: remotePage(state, pageId, { photoBookId, e: [] }),
  send: (service) => service.deletePhotoBookPage(photoBookId, pageId),
  after: {
    remotePhotoBookPages: { [pageId]: undefined },
    deletions: { [pageId]: undefined },
    ...remoteBook(state, photoBookId, {
      order: state.remotePhotoBooks[photoBookId]?.order?.filter((id) => id !== pageId),
    }),
  },
});
