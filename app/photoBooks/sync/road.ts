import { ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { firstFailure } from './failures';
import { isUnsent } from './unsent';
import { atRest, readInTurn, retry } from './writer';

// Each book has one road to the service, on which one request follows another. What travels is whatever the store holds
// when its turn comes: a screen only changes the store.

/** Takes over what other devices and the service have made of a book. Fails when it cannot be read. */
export const refreshPhotoBook = (photoBookId: string): Promise<void> => readInTurn(photoBookId);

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
