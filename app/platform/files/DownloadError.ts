export class DownloadError extends Error {
  override name = 'DownloadError';

  constructor(
    /** Of the answer; absent when there was none. */
    readonly status?: number,
  ) {
    super(status ? `The download was answered with ${status}` : 'The download got no answer');
  }
}
