import { isEditable } from '../model/bookKinds';
import { isStored } from '../model/serverForm';
import { type PhotoBooksSlice, photoBooksInitialState } from '../photoBooks/slice';
import type { PhotoBookElement, PhotoBookPage, PhotoBookPhoto } from '../photoBooks/types';
import { differences, unsentPages } from './differences';
import { coverAndPagesOf } from './records';

/** The photos that pages show, each as its place has it. */
export const photosOn = (pages: PhotoBookPage[]): PhotoBookElement[] =>
  pages.flatMap(({ e }) =>
    e.filter(({ type, editable, content }) => type === 'image' && editable !== false && content),
  );

/** The places of which only this device has the photo, or what was cut out of it. */
export function placesToUpload(state: PhotoBooksSlice, photoBookId: string): PhotoBookElement[] {
  const book = state.photoBooks[photoBookId];
  if (!book || !isEditable(book)) return [];
  return photosOn(unsentPages(state, book)).filter(
    (element) => state.photos[element.content] && !isStored(element, state.photos),
  );
}

/** Their photos. Nobody waits for those without which the member has ordered. */
export const photosToUpload = (state: PhotoBooksSlice, photoBookId: string): PhotoBookPhoto[] =>
  placesToUpload(state, photoBookId).flatMap(({ content }) => state.photos[content] ?? []);

/** The books of which only this device has something. */
export const unsentBooks = (state: PhotoBooksSlice): string[] =>
  [...new Set([...Object.keys(state.photoBooks), ...Object.values(state.deletions)])].filter((id) =>
    isUnsent(state, id),
  );

/** Whether only this device has something of the book. */
export const isUnsent = (state: PhotoBooksSlice, photoBookId: string): boolean =>
  !differences(state, photoBookId).next().done ||
  photosToUpload(state, photoBookId).some(({ isGivenUp }) => !isGivenUp);

const pick = <Value>(records: Record<string, Value>, isWanted: (value: Value, id: string) => boolean) =>
  Object.fromEntries(Object.entries(records).filter(([id, value]) => isWanted(value, id)));

/** Books with something that the service does not have yet, whole: their files wait with them. */
export const unsentPhotoBooks = {
  pick(state: PhotoBooksSlice): PhotoBooksSlice {
    const ids = unsentBooks(state);
    const isOf = (photoBookId: string) => ids.includes(photoBookId);
    const photoBooks = pick(state.photoBooks, (_, id) => isOf(id));
    const spreads = new Set(Object.values(photoBooks).flatMap(({ order }) => order));
    // One that was in another book first is kept as a photo of that one.
    const pages = Object.values(photoBooks).flatMap((book) => coverAndPagesOf(state, book));
    const shown = new Set(photosOn(pages).map(({ content }) => content));
    return {
      ...photoBooksInitialState,
      photoBooks,
      photoBookPages: pick(state.photoBookPages, (_, id) => spreads.has(id)),
      photos: pick(state.photos, (photo, id) => isOf(photo.photoBookId) || shown.has(id)),
      remotePhotoBooks: pick(state.remotePhotoBooks, (_, id) => isOf(id)),
      remotePhotoBookPages: pick(state.remotePhotoBookPages, (page) => isOf(page.photoBookId)),
      deletions: pick(state.deletions, isOf),
    };
  },
  idsIn: ({ photoBooks, deletions }: PhotoBooksSlice) => [
    ...new Set([...Object.keys(photoBooks), ...Object.values(deletions)]),
  ],
};
