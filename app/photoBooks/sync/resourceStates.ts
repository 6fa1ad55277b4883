import type { RootState } from '@/core/store/types';
import { isEditable } from '../model/bookKinds';
import { changedElements, isSameElement } from '../model/serverForm';
import { selectPageOrCover } from '../photoBooks/selectors';
import type { PhotoBooksSlice } from '../photoBooks/slice';
import { type BookField, type ElementPlace, ResourceState } from '../photoBooks/types';
import { hasSameLayout, keyOf, photoKey, remotePageOf } from './records';
import { photosToUpload } from './unsent';

type PagePlace = Omit<ElementPlace, 'elementId'>;

const isOpen = ({ photoBooks }: PhotoBooksSlice, photoBookId: string) => {
  const book = photoBooks[photoBookId];
  return book !== undefined && isEditable(book);
};

/** Whether the service has the photo or text of one place, as it is here. */
export function selectElementState(state: RootState, place: ElementPlace): ResourceState {
  const { photoBookId, pageId, elementId } = place;
  const { photoBooks: books } = state;
  const element = selectPageOrCover(state, photoBookId, pageId)?.e.find(({ id }) => id === elementId);
  if (!element || !isOpen(books, photoBookId)) return ResourceState.Undefined;
  const remote = remotePageOf(books, photoBookId, pageId)?.e.find(({ id }) => id === elementId);
  if (isSameElement(element, remote)) return ResourceState.Synced;
  const keys = [
    keyOf(photoBookId),
    keyOf(photoBookId, pageId),
    keyOf(photoBookId, pageId, elementId),
    photoKey(photoBookId, element.content),
  ];
  return keys.some((key) => books.failures[key]) ? ResourceState.Error : ResourceState.Syncing;
}

/** What of a book has no page of its own shows on its cover. */
const fields = Object.keys({ title: 0, order: 0, metadata: 0 } satisfies Record<BookField, 0>);

/** The same of a whole spread, or of the cover for an empty `pageId`. */
export function selectPageState(state: RootState, place: PagePlace): ResourceState {
  const { photoBookId, pageId } = place;
  const { photoBooks: books } = state;
  const page = selectPageOrCover(state, photoBookId, pageId);
  if (!page || !isOpen(books, photoBookId)) return ResourceState.Undefined;
  if (!pageId && fields.some((field) => books.failures[keyOf(photoBookId, field)]))
    return ResourceState.Error;
  const remote = remotePageOf(books, photoBookId, pageId);
  const changed = changedElements(page, remote?.e ?? []);
  if (hasSameLayout(page, remote) && changed.length === 0) return ResourceState.Synced;
  const hasFailed =
    books.failures[keyOf(photoBookId)] ||
    books.failures[keyOf(photoBookId, pageId)] ||
    changed.some(({ id }) => selectElementState(state, { ...place, elementId: id }) === ResourceState.Error);
  return hasFailed ? ResourceState.Error : ResourceState.Syncing;
}

/** How many places of the book wait for their photo to go up. */
export const selectPhotosOnTheirWay = ({ photoBooks }: RootState, photoBookId: string): number =>
  photosToUpload(photoBooks, photoBookId).filter(
    ({ identifier }) => !photoBooks.failures[photoKey(photoBookId, identifier)],
  ).length;
