import { monitoring } from '@/platform/watchers';

const getErrorMessage = (error: unknown): string => (error as Partial<Error> | undefined)?.message ?? '';

function handle(error: unknown): void {
  console.error(getErrorMessage(error));
  monitoring.capture(error);
}

/** Reports a failure and gives what can be said about it. */
function processError(error: unknown): string {
  handle(error);
  return getErrorMessage(error);
}

export const errorHandler = { handle, getErrorMessage, processError };
