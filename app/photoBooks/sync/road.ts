import { ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { firstFailure } from './failures';
import { removeUnusedPhotos } from './tidying';
import { isUnsent } from './unsent';
import { atRest, readInTurn, retry } from './writer';

// Each book has one road to the service, on which one request follows another. What travels is whatever the store holds
// when its turn comes: a screen only changes the store.
//
//   following.ts    hears: of every change of the store, and of every change at the service; wakes the writer of the book
//   writer.ts       gives each book one turn at a time: to send something, or to read; and another try after a failure
//   differences.ts  tells what the service lacks, by comparing the store with what the service has confirmed
//   changes.ts      makes a request of each difference, with what is known before and after it
//   sending.ts      sends one of them, and decides what a refusal means
//   uploads.ts      brings photos and crops into the storage meanwhile; their places are sent when they are there
//   reading.ts      asks what the service has
//   merging.ts      joins that with what is unsent here; mergedPage.ts does it for one page, earlierPages.ts remembers what
//                   others may not have known

/** For a book that is opened: takes over what other devices and the service have made of it. Fails when it cannot be read. */
export async function refreshPhotoBook(photoBookId: string): Promise<void> {
  await readInTurn(photoBookId);
  // Nobody waits for that.
  removeUnusedPhotos(photoBookId);
}

/** Sends again what could not be sent. */
export const retryPhotoBook = (photoBookId: string): void => retry(photoBookId);

/** Resolves when the service has the book as it is here; fails when something cannot be sent. */
export async function photoBookIsSent(photoBookId: string): Promise<void> {
  await readInTurn(photoBookId);
  await atRest(photoBookId);
  if (isUnsent(store.getState().photoBooks, photoBookId)) {
    throw firstFailure(photoBookId) ?? new ServiceError();
  }
}
