import { store } from '@/core/store';
import { removePictureFromStorage } from '@/media/uploader/removePictureFromStorage';
import { isEditable } from '../model/bookKinds';
import { photoBookRecordsChanged } from '../photoBooks/slice';
import type { PhotoBookPhoto } from '../photoBooks/types';
import { getPhotoBooksPicturesRef } from '../photos/bookFiles';
import type { BookAnswer } from './merging';
import { coverAndPagesOf } from './records';
import { isUnsent, photosOn } from './unsent';

/** The photos in the book's own folder of the storage that no place names there. */
function unnamedPhotos({ book, pages }: Required<BookAnswer>): PhotoBookPhoto[] {
  const places = [...Object.values(pages), ...(book.pdfCover ? [book.pdfCover] : [])].flatMap(({ e }) => e);
  const named = new Set(places.map(({ content }) => content));
  // Others belong to a photo set or to another book.
  const folder = getPhotoBooksPicturesRef(book.id, '');
  return Object.values(store.getState().photoBooks.photos).filter(
    ({ remoteReference = '' }) => remoteReference.startsWith(folder) && !named.has(remoteReference),
  );
}

/** A photo that was taken out of a book leaves the storage when no place names it any more. */
export async function removeUnusedPhotos(answer: Required<BookAnswer>): Promise<void> {
  const { photoBooks: state } = store.getState();
  const { id } = answer.book;
  const book = state.photoBooks[id];
  // What was ordered is still to be printed.
  if (!book || !isEditable(book)) return;
  const shown = new Set(photosOn(coverAndPagesOf(state, book)).map(({ content }) => content));
  const isSent = !isUnsent(state, id);
  for (const photo of unnamedPhotos(answer)) {
    const { identifier, remoteReference = '' } = photo;
    if (shown.has(identifier)) {
      // It is about to be named again, and another device may have removed its file meanwhile.
      const again = { ...photo, remoteReference: undefined };
      store.dispatch(photoBookRecordsChanged({ photos: { [identifier]: again } }));
    } else if (isSent) {
      await removePictureFromStorage(remoteReference);
      store.dispatch(photoBookRecordsChanged({ photos: { [identifier]: undefined } }));
    }
  }
}
