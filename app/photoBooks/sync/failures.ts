import { isUncertain, ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { photoBookRecordsChanged } from '../photoBooks/slice';
import type { SyncFailure } from '../photoBooks/types';
import { nothingOf } from './records';

const failuresOf = (photoBookId: string) =>
  Object.entries(store.getState().photoBooks.failures).filter(([key]) => key.startsWith(photoBookId));

/** Too many requests at once, or a member whom the service does not know for a while: whatever is sent is refused alike. */
export const isTurnedAway = (reason: unknown): boolean =>
  [401, 408, 429].includes((reason as { status?: number }).status ?? 0);

/** Whether the same may get through later, as it is. */
export const isPassing = (reason: unknown): boolean => isUncertain(reason) || isTurnedAway(reason);

export function keepFailure(key: string, reason: unknown): void {
  const { message } = reason as Error;
  // What the storage says is not for members.
  const status = reason instanceof ServiceError ? reason.status : undefined;
  const failure: SyncFailure = { status, message, isPassing: isPassing(reason) };
  store.dispatch(photoBookRecordsChanged({ failures: { [key]: failure } }));
}

const forget = (keys: string[]) =>
  void (keys.length && store.dispatch(photoBookRecordsChanged({ failures: nothingOf(keys) })));

/** Whatever could not be sent of a book has another try. */
export const forgetFailures = (photoBookId: string): void =>
  forget(failuresOf(photoBookId).map(([key]) => key));

/** Gives another try to what may get through now, and to the book as a whole. What was refused waits for the member. */
export const forgetPassing = (photoBookId: string): void =>
  forget(
    failuresOf(photoBookId).flatMap(([key, failure]) =>
      failure.isPassing || key === photoBookId ? [key] : [],
    ),
  );

/** Whether something of the book may get through by itself. */
export const mayGetThrough = (photoBookId: string): boolean =>
  failuresOf(photoBookId).some(([, failure]) => failure.isPassing);

/** For the member, why something of the book could not be sent: first of all that nobody knows. */
export function firstFailure(photoBookId: string): Error | undefined {
  const failures = failuresOf(photoBookId).map(([, failure]) => failure);
  const failure = failures.find((one) => one.isPassing) ?? failures[0];
  if (!failure) return undefined;
  const { status, message } = failure;
  if (status) return new ServiceError({ status, headers: {}, data: message });
  return failure.isPassing ? new ServiceError() : new Error(message);
}
