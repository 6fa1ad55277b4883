import { store } from '@/core/store';
import { removePictureFromStorage } from '@/media/uploader/removePictureFromStorage';
import { isEditable } from '../model/bookKinds';
import { pathIn } from '../model/serverForm';
import { photoBookRecordsChanged } from '../photoBooks/slice';
import type { PhotoBookPhoto } from '../photoBooks/types';
import { getPhotoBooksPicturesRef } from '../photos/bookFiles';
import { coverAndPagesOf } from './records';
import { isUnsent, photosOn } from './unsent';

/**
 * The photos in the book's own folder of the storage that no place names there, by whether the book shows them here.
 * None while the book cannot be changed: what was ordered is still to be printed.
 */
function unnamedPhotos(photoBookId: string): Record<'shown' | 'unused', PhotoBookPhoto[]> {
  const { photoBooks: state } = store.getState();
  const book = state.photoBooks[photoBookId];
  if (!book || !isEditable(book)) return { shown: [], unused: [] };
  const pages = Object.values(state.remotePhotoBookPages).filter((page) => page.photoBookId === photoBookId);
  const places = [state.remotePhotoBooks[photoBookId]?.pdfCover, ...pages].flatMap((page) => page?.e ?? []);
  const named = new Set(places.map(({ content }) => pathIn(content)));
  // Others belong to a photo set or to another book.
  const folder = getPhotoBooksPicturesRef(photoBookId, '');
  const unnamed = Object.values(state.photos).filter(
    ({ remoteReference = '' }) => remoteReference.startsWith(folder) && !named.has(remoteReference),
  );
  const here = new Set(photosOn(coverAndPagesOf(state, book)).map(({ content }) => content));
  return {
    shown: unnamed.filter(({ identifier }) => here.has(identifier)),
    unused: unnamed.filter(({ identifier }) => !here.has(identifier)),
  };
}

/** They are about to be named again, and another device may have removed their files meanwhile. */
export function sendUnnamedAgain(photoBookId: string): void {
  const { shown } = unnamedPhotos(photoBookId);
  if (!shown.length) return;
  const photos = shown.map((photo) => [photo.identifier, { ...photo, remoteReference: undefined }]);
  store.dispatch(photoBookRecordsChanged({ photos: Object.fromEntries(photos) }));
}

/**
 * A photo that was taken out of a book leaves the storage. Only when the book is opened: another device may just have
 * cut something out of it, and that is still on its way.
 */
export async function removeUnusedPhotos(photoBookId: string): Promise<void> {
  if (isUnsent(store.getState().photoBooks, photoBookId)) return;
  for (const { identifier, remoteReference = '' } of unnamedPhotos(photoBookId).unused) {
    await removePictureFromStorage(remoteReference);
    store.dispatch(photoBookRecordsChanged({ photos: { [identifier]: undefined } }));
  }
}
