/*
 * Checks discount codes, fetches the member's own invitation code and keeps a code for later.
 * Checking goes through one route, with or without a member's id; with it the backend can refuse
 * members their own code. Calls that need a member ask `signedInMember` first.
 */
import type { CouponVerification, PersonalCoupon } from '@/shop/codes/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendUntilAnswered } from '../request';
import { FOTELLA_API_PATH } from '../services';

const verify = (code: string) => FOTELLA_API_PATH() + path`/coupons/${code}/verify`;

/**
 * Its callers are async, so for a guest they reject before a request is made and do not throw at
 * the call.
 */
function signedInMember(): string {
  const userId = getUserId();
  if (!userId) throw new Error('userId must be defined');
  return userId;
}

/** The `data` of a refusal is the backend's `CouponRefusal`, here as in the calls below. */
export const validateCouponCode = ({ couponCode }: { couponCode: string }) =>
  read<CouponVerification>(verify(couponCode));

export const isValidCoupon = (code: string) => read<CouponVerification>(verify(code));

/**
 * Resolves with the verification itself, where the two calls above give the whole answer around
 * it.
 */
export async function validateCouponCodeForUser(code: string): Promise<CouponVerification> {
  const route = verify(code) + path`?userId=${signedInMember()}`;
  return (await read<CouponVerification>(route)).data;
}

export async function getPersonalCouponCode(): Promise<PersonalCoupon> {
  const route = FOTELLA_API_PATH() + path`/mgmIncentives/${signedInMember()}`;
  return (await read<PersonalCoupon>(route)).data;
}

/** Keeps a code for the member's next order. */
export const claimCouponCodeToCheckout = ({ userId, couponCode }: { userId: string; couponCode: string }) =>
  sendUntilAnswered('PUT', FOTELLA_API_PATH() + path`/coupons/${couponCode}/discountCode`, { userId });
