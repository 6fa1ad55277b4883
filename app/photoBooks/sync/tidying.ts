import { store } from '@/core/store';
import { removePictureFromStorage } from '@/media/uploader/removePictureFromStorage';
import { isEditable } from '../model/bookKinds';
import { photoBookRecordsChanged } from '../photoBooks/slice';
import { getPhotoBooksPicturesRef } from '../photos/bookFiles';
import type { BookAnswer } from './merging';
import { isUnsent } from './unsent';

/**
 * A photo that was taken out of a book leaves the storage when no place names it any more. Only files of the book's own:
 * others belong to a photo set or to another book.
 */
export async function removeUnusedPhotos({ book, pages }: Required<BookAnswer>): Promise<void> {
  const { photoBooks: state } = store.getState();
  // What was ordered is still to be printed.
  if (!isEditable(book) || isUnsent(state, book.id)) return;
  const places = [...Object.values(pages), ...(book.pdfCover ? [book.pdfCover] : [])].flatMap(({ e }) => e);
  const named = new Set(places.map(({ content }) => content));
  const folder = getPhotoBooksPicturesRef(book.id, '');
  for (const { identifier, remoteReference = '' } of Object.values(state.photos)) {
    if (!remoteReference.startsWith(folder) || named.has(remoteReference)) continue;
    await removePictureFromStorage(remoteReference);
    store.dispatch(photoBookRecordsChanged({ photos: { [identifier]: undefined } }));
  }
}
