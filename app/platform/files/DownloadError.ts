export class DownloadError extends Error {
  override name = 'DownloadError';

  constructor(
    /** Of the answer; absent when there was none. */
    readonly status?: number,
  ) {
    super(status ? `The download was answered with ${status}` : 'The download got no answer');
  }
}

/** The answer's status; undefined when a web page came in place of the file: something before the service sent that. */
export const statusOf = (status: number, type: string | null): number | undefined =>
  status === 200 && /^text\/html/i.test(type ?? '') ? undefined : status;
