import { translate } from '@/core/texts/translate';
import type { Answer } from './request';

const generalText = () => translate('app_error:General.Error.description');

function textOf(data: unknown): string {
  const said = typeof data === 'string' ? data : (data as { message?: unknown } | null | undefined)?.message;
  return typeof said === 'string' && said ? said : generalText();
}

/**
 * How every call of the backend fails. Its `message` can be shown to the member: the backend's own words where it
 * had some. It holds nothing of the request: that carries the member's token.
 */
export class ServiceError extends Error {
  /** Absent when there was no answer. */
  readonly status?: number;
  readonly headers: Answer['headers'];
  readonly data?: unknown;

  constructor(answer?: Answer) {
    super(textOf(answer?.data));
    this.name = `ServiceError ${answer?.status ?? 'without an answer'}`;
    this.status = answer?.status;
    this.headers = answer?.headers ?? {};
    this.data = answer?.data;
  }

  /** The work may have been done all the same: look before you send it again. */
  get isUncertain(): boolean {
    return this.status === undefined || this.status >= 500;
  }
}

/** What the member reads of any failure. */
export const failureText = (failure: unknown): string =>
  failure instanceof ServiceError ? failure.message : generalText();
