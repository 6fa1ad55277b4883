import { isEditable } from '../model/bookKinds';
import { changedElements, isStored } from '../model/serverForm';
import type { PhotoBooksSlice } from '../photoBooks/slice';
import type { PhotoBook, PhotoBookPage, RemotePage, RemotePhotoBook } from '../photoBooks/types';
import {
  type Change,
  changedField,
  changedPlace,
  deletedBook,
  deletedPage,
  newBook,
  wholePage,
} from './changes';
import { coverAndPagesOf, hasSameLayout, remotePageOf } from './records';

/** Pages and what the service had of them when they were found alike: most stay so. */
const alike = new WeakMap<PhotoBookPage, RemotePage>();

function isSent(page: PhotoBookPage, remote?: RemotePage): boolean {
  if (!remote) return false;
  if (alike.get(page) === remote) return true;
  const isAlike = hasSameLayout(page, remote) && changedElements(page, remote.e).length === 0;
  if (isAlike) alike.set(page, remote);
  return isAlike;
}

/** The cover, if any, and the spreads of which the service has something else. */
export const unsentPages = (state: PhotoBooksSlice, book: PhotoBook): PhotoBookPage[] =>
  coverAndPagesOf(state, book).filter((page) => !isSent(page, remotePageOf(state, book.id, page.id)));

/** The places whose files are in the storage. The others follow when theirs are. */
function* places(state: PhotoBooksSlice, photoBookId: string, page: PhotoBookPage): Generator<Change> {
  const remote = remotePageOf(state, photoBookId, page.id);
  if (!hasSameLayout(page, remote)) return;
  for (const element of changedElements(page, remote.e)) {
    const isReady = element.type === 'text' || !element.content || isStored(element, state.photos);
    const known = remote.e.find(({ id }) => id === element.id);
    const isGivenUp = state.photos[element.content]?.isGivenUp && (known?.content || known?.isUnknown);
    if (isReady || isGivenUp) yield changedPlace(state, page.id, element, remote);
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

function* fields(state: PhotoBooksSlice, book: PhotoBook, remote: RemotePhotoBook): Generator<Change> {
  const { id, title, metadata } = book;
  const order = changedOrder(state, book, remote);
  if (order) yield changedField(state, id, 'order', order);
  if (title !== remote.title) yield changedField(state, id, 'title', title);
  if (changedMetadata(book, remote).length) yield changedField(state, id, 'metadata', metadata);
}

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
  const pages = unsentPages(state, book);
  for (const page of pages) {
    const known = remotePageOf(state, photoBookId, page.id);
    if (!hasSameLayout(page, known)) yield wholePage(state, photoBookId, page);
  }
  for (const page of pages) yield* places(state, photoBookId, page);
  yield* fields(state, book, remote);
  for (const [pageId, bookId] of Object.entries(deletions)) {
    if (bookId === photoBookId) yield deletedPage(state, photoBookId, pageId);
  }
}
