import { failureText, type ServiceError } from '@/core/backend/ServiceError';
import { i18n } from '@/core/texts/i18n';
import { translate } from '@/core/texts/translate';
import type { CouponRefusal } from './types';

/** Why the backend refused a code; undefined for every other failure. */
export const refusalOf = (failure: unknown) =>
  ((failure as ServiceError | undefined)?.data as Partial<CouponRefusal> | undefined)?.code;

/** Why the cart does not take a code, in the member's words. */
export function refusalText(failure: unknown): string {
  const reason = refusalOf(failure) ?? (failure as Error).message;
  const key = `app_error:AddCouponCode.${reason.toLowerCase()}`;
  return i18n.exists(key) ? translate(key) : failureText(failure);
}
