export class DownloadError extends Error {
  override name = 'DownloadError';

  constructor(
    /** Of the answer; absent when there was none. */
    readonly status?: number,
  ) {
    super(status ? `The download was answered with ${status}` : 'The download got no answer');
  }
}

/** The answer's status; none where a page has come as the file, for what stands before the service has sent it. */
export const statusOf = (status: number, type: string | null): number | undefined =>
  status === 200 && /^text\/html/i.test(type ?? '') ? undefined : status;
