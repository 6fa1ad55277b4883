import { ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { photoBookRecordsChanged } from '../photoBooks/slice';
import { nothingOf } from './records';

const failuresOf = (photoBookId: string) =>
  Object.entries(store.getState().photoBooks.failures).filter(([key]) => key.startsWith(photoBookId));

export function keepFailure(key: string, reason: unknown): void {
  const { status, message } = reason as ServiceError;
  store.dispatch(photoBookRecordsChanged({ failures: { [key]: { status, message } } }));
}

/** Whatever could not be sent of a book has another try. */
export function forgetFailures(photoBookId: string): void {
  const keys = failuresOf(photoBookId).map(([key]) => key);
  if (keys.length) store.dispatch(photoBookRecordsChanged({ failures: nothingOf(keys) }));
}

/** For the member, why something of the book could not be sent. */
export function firstFailure(photoBookId: string): Error | undefined {
  const [key, failure] = failuresOf(photoBookId)[0] ?? [];
  if (!failure) return undefined;
  const { status, message } = failure;
  if (key === photoBookId && !status) return new ServiceError();
  return status ? new ServiceError({ status, headers: {}, data: message }) : new Error(message);
}
