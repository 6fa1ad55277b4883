import { NoAnswerError } from '../request';

/** The backend's own words where it had some: the member reads them. */
function messageOf(failure: unknown): string {
  const { data, message } = (failure ?? {}) as { data?: unknown; message?: string };
  if (typeof data === 'string') return data;
  if (data) return (data as { message?: string }).message ?? JSON.stringify(data);
  return failure instanceof NoAnswerError ? 'Unknown' : message || 'Unknown';
}

/** How most calls fail: with an error that can be shown. */
export const standard = <Result>(call: Promise<Result>): Promise<Result> =>
  call.catch((failure) => {
    throw new Error(messageOf(failure));
  });

/** Fails with the backend's account of the refusal; with nothing when there was no answer. */
export const withBody = <Result>(call: Promise<Result>): Promise<Result> =>
  call.catch((failure) => {
    throw failure?.data;
  });

/** Nobody waits for these calls, and nobody could help when they fail. */
export const swallowed = (call: Promise<unknown>): Promise<void> =>
  call.then(
    () => {},
    () => {},
  );
