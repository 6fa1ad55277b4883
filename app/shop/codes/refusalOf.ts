import type { ServiceError } from '@/core/backend/ServiceError';
import type { CouponRefusal } from './types';

/** Why the backend refused a code; undefined for every other failure. */
export const refusalOf = (failure: unknown) =>
  ((failure as ServiceError | undefined)?.data as Partial<CouponRefusal> | undefined)?.code;
