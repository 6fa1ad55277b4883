import type { CouponVerification, PersonalCoupon } from '@/subscriptions/coupons/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { defaultRequest } from '../request';
import { FOTELLA_API_PATH } from '../services';
import { standard, withBody } from './failures';

const verify = (code: string) => FOTELLA_API_PATH() + path`/coupons/${code}/verify`;

function signedInMember(): string {
  const userId = getUserId();
  if (!userId) throw new Error('userId must be defined');
  return userId;
}

/** Fails with the backend's `CouponRefusal`; with nothing when there was no answer. */
export const validateCouponCode = ({ couponCode }: { couponCode: string }) =>
  withBody(defaultRequest<CouponVerification>('GET', verify(couponCode)));

export const isValidCoupon = (code: string) =>
  standard(defaultRequest<CouponVerification>('GET', verify(code)));

/** Fails with the answer itself, whose body is the `CouponRefusal`. */
export async function validateCouponCodeForUser(code: string): Promise<CouponVerification> {
  const route = verify(code) + path`?userId=${signedInMember()}`;
  return (await defaultRequest<CouponVerification>('GET', route)).data;
}

export async function getPersonalCouponCode(): Promise<PersonalCoupon> {
  const route = FOTELLA_API_PATH() + path`/mgmIncentives/${signedInMember()}`;
  return (await defaultRequest<PersonalCoupon>('GET', route)).data;
}

/** Keeps a code for the member's next order. */
export const claimCouponCodeToCheckout = ({ userId, couponCode }: { userId: string; couponCode: string }) =>
  standard(defaultRequest('PUT', FOTELLA_API_PATH() + path`/coupons/${couponCode}/discountCode`, { userId }));
