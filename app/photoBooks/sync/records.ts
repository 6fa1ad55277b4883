import { momentOf } from '../model/stamps';
import type { PhotoBooksSlice, RecordChanges } from '../photoBooks/slice';
import type { PhotoBook, PhotoBookPage, RemotePage } from '../photoBooks/types';

/** An empty `pageId` is the cover. */
export const keyOf = (photoBookId: string, pageId?: string, elementId?: string): string =>
  [photoBookId, pageId === '' ? 'cover' : pageId, elementId].filter(Boolean).join('/');

export const photoKey = (photoBookId: string, identifier: string) => keyOf(photoBookId, 'photo', identifier);

export const pagesOf = ({ photoBookPages }: PhotoBooksSlice, { order }: PhotoBook): PhotoBookPage[] =>
  order.flatMap((id) => photoBookPages[id] ?? []);

export const coverAndPagesOf = (state: PhotoBooksSlice, book: PhotoBook): PhotoBookPage[] => [
  ...(book.pdfCover ? [book.pdfCover] : []),
  ...pagesOf(state, book),
];

export const remotePageOf = (
  state: PhotoBooksSlice,
  photoBookId: string,
  pageId: string,
): RemotePage | undefined =>
  pageId ? state.remotePhotoBookPages[pageId] : state.remotePhotoBooks[photoBookId]?.pdfCover;

export const toRemotePage = (
  photoBookId: string,
  { tId, created, updated = created, e }: Omit<PhotoBookPage, 'id'>,
): RemotePage => ({ photoBookId, tId, updated, e });

type LaidOut = Partial<Pick<PhotoBookPage, 'tId' | 'created' | 'updated'>>;

/** Pages are stamped when they get a layout; what older releases have noted of them is not. */
export function isSameLayout(one: LaidOut, other: LaidOut): boolean {
  const [first, second] = [one, other].map(({ created, updated = created }) => updated);
  return one.tId === other.tId && (!first || !second || momentOf(first) === momentOf(second));
}

/** Whether single places of the page can be sent. */
export const hasSameLayout = (page: PhotoBookPage, remote?: RemotePage): remote is RemotePage =>
  remote !== undefined &&
  !remote.isNew &&
  isSameLayout(page, remote) &&
  page.e.every(({ id, editable }) => editable === false || remote.e.some((element) => element.id === id));

/** What was sent of it last may have come, and others may have changed it since. */
export const isUnanswered = ({ sent, isNew, e }: RemotePage): boolean =>
  sent !== undefined || isNew === true || e.some(({ isUnknown }) => isUnknown);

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
