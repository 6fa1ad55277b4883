import { failureText, type ServiceError } from '@/core/backend/ServiceError';
import { translateOr } from '@/core/texts/translate';
import type { CouponRefusal } from './types';

/** Why the backend refused a code; undefined for every other failure. */
export const refusalOf = (failure: unknown) =>
  ((failure as ServiceError | undefined)?.data as Partial<CouponRefusal> | undefined)?.code;

/** Why the cart does not take a code, in the member's words. */
export function refusalText(failure: unknown): string {
  const reason = refusalOf(failure) ?? (failure as Error).message;
  return translateOr(failureText(failure), `app_error:AddCouponCode.${reason.toLowerCase()}`);
}
