import { trackEvent } from '@/core/analytics/tracker';
import { getUserId } from '@/core/backend/memberId';
import { ServiceError } from '@/core/backend/ServiceError';
import { delay } from '@/core/device/delay';
import { store } from '@/core/store';
import { go } from '@/navigation/go';
import { loadLayouts } from './layouts/operations';
import { selectTemplates } from './layouts/slice';
import type { PhotoBookStyle } from './model/bookKinds';
import { createPhotoBookFromTemplate } from './model/building';
import { photoBookChanged } from './photoBooks/slice';

export function navigateToPhotoBookEditor(photoBookId: string): void {
  go('PhotoBooks', { photoBookId });
}

/** The list of books, to which the way back leads, has to be there first. */
const BEFORE_BOOK = 250;

const hasCovers = () => Object.values(selectTemplates(store.getState())).some(({ type }) => type === 'cover');

/** Begins a new book and opens it, above the others. Only the first one of all needs a connection, for its layouts. */
export async function createPhotoBook(style: PhotoBookStyle): Promise<void> {
  if (!hasCovers()) await store.dispatch(loadLayouts());
  if (!hasCovers()) throw new ServiceError();
  const photoBook = createPhotoBookFromTemplate(selectTemplates(store.getState()), style, getUserId());
  const { id: photoBookId } = photoBook;
  const type = style === 'kinderloom' ? 'baby-book' : 'photo-book';
  trackEvent('create_photo_book', { type, photoBookId, method: 'manual' });
  store.dispatch(photoBookChanged(photoBook));
  go('PhotoBooksHome');
  await delay(BEFORE_BOOK);
  if (style === 'kinderloom') go('PhotoBooks', { photoBookId, firstInitialization: 'kdl' });
  else navigateToPhotoBookEditor(photoBookId);
}
