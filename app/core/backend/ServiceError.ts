import { translate } from '@/core/texts/translate';
import { CloudError, NO_CONNECTION } from '@/platform/cloud/request';
import { DownloadError } from '@/platform/files/DownloadError';
import { FullDeviceError } from '@/platform/files/FullDeviceError';
import type { Answer } from './request';

const generalText = () => translate('app_error:General.Error.description');

const unreachableText = () => translate('app_error:FirebaseAuth.network_request_failed');

function textOf(data: unknown): string {
  const said = typeof data === 'string' ? data : (data as { message?: unknown } | null | undefined)?.message;
  return typeof said === 'string' && said ? said : generalText();
}

/**
 * How every call of the backend fails. Its `message` can be shown to the member: the backend's own words where it
 * had some, and that it cannot be reached where there was no answer. It holds nothing of the request: that carries the member's token.
 */
export class ServiceError extends Error {
  /** Absent when there was no answer. */
  readonly status?: number;
  readonly headers: Answer['headers'];
  readonly data?: unknown;

  constructor(answer?: Answer) {
    super(answer ? textOf(answer.data) : unreachableText());
    this.name = `ServiceError ${answer?.status ?? 'without an answer'}`;
    this.status = answer?.status;
    this.headers = answer?.headers ?? {};
    this.data = answer?.data;
  }

  /** The work may have been done all the same: look before you send it again. */
  get isUncertain(): boolean {
    return isUncertain(this);
  }
}

/** Whether there was no answer, or the service was in trouble: nothing was refused, and nobody knows what was done. */
export const isUncertain = (failure: unknown): boolean =>
  (failure instanceof ServiceError || failure instanceof CloudError) &&
  (failure.status === undefined || failure.status >= 500);

/** The backend's own words when it has refused something; undefined where it may have been done all the same. */
export const refusalText = (failure: unknown): string | undefined =>
  failure instanceof ServiceError && !failure.isUncertain ? failure.message : undefined;

/** There is no connection, or the service does not answer. */
export const hasNoAnswer = (failure: unknown): boolean =>
  (failure instanceof ServiceError && failure.status === undefined) ||
  (failure instanceof CloudError && failure.code === NO_CONNECTION) ||
  (failure instanceof DownloadError && !failure.status);

/** What the member reads of any failure. */
export function failureText(failure: unknown): string {
  if (failure instanceof ServiceError) return failure.message;
  if (failure instanceof FullDeviceError) return translate('app_error:FullDevice.message');
  return hasNoAnswer(failure) ? unreachableText() : generalText();
}
