import type { Answer } from './request';

/**
 * How every call of the catalogue fails. It holds nothing of the request: that carries the member's token.
 * Without a `status` there was no answer, and the work may have been done: look before you send it again.
 */
export class ServiceError extends Error {
  override name = 'ServiceError';
  readonly status?: number;
  readonly headers: Answer['headers'];
  readonly data?: unknown;

  /** `message` can be shown to the member. */
  constructor(message: string, answer?: Answer) {
    super(message);
    this.status = answer?.status;
    this.headers = answer?.headers ?? {};
    this.data = answer?.data;
  }
}
