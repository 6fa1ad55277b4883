import { HTTPException } from 'hono/http-exception';
import type { CouponRefusal, CouponVerification } from '../../app/shop/codes/types';
import { PHOTOBOOK_SKUS } from '../../app/shop/shop/skuGroups';
import type { Context } from '../context';
import { guessesOf } from '../guesses';
import { readMember } from '../members';
import { membershipOf } from '../memberships/records';
import { refuse } from '../requests';
import { forCountry, products } from './products';

export interface Coupon extends CouponVerification {
  /** The plan that it pays for, whatever that costs in the member's country: `discount` says nothing then. */
  plan?: number;
  expired?: true;
  /** A gift: worth its money once. */
  gift?: true;
  /** A gift that somebody had before. */
  used?: true;
}

export const photoBooks = PHOTOBOOK_SKUS.map(Number);

export const worthOfPlan = (plan: number) => ({ plan, discount: 0, discountType: 'fixed' as const });

const coupons: Coupon[] = [
  { code: 'WELCOME20', discount: 20, discountType: 'percent' },
  { code: 'FIVE', discount: 500, discountType: 'fixed' },
  { code: 'START10', discount: 1000, discountType: 'fixed', limitToPackages: [7, 9] },
  { code: 'SUMMER', discount: 10, discountType: 'percent', expired: true },
  { code: 'GIFT1MONTH', ...worthOfPlan(2), limitToPackages: [2, 4, 5, 7], gift: true },
  { code: 'GIFT3MONTHS', ...worthOfPlan(5), limitToPackages: [4, 5, 7], gift: true },
  { code: 'GIFTFAMILY', ...worthOfPlan(8), limitToPackages: [8, 9], gift: true },
  { code: 'GIFTPRINTS', discount: 1295, discountType: 'fixed', limitToPackages: [200], gift: true },
  { code: 'GIFTBOOK', discount: 1495, discountType: 'fixed', limitToPackages: photoBooks, gift: true },
  { code: 'GIFTUSED', ...worthOfPlan(2), gift: true, used: true },
];

/** A friend's first month. */
const referral = { ...worthOfPlan(2), limitToPackages: [2, 4, 5, 7, 8, 9] };

/** The app tells the reasons apart by their code. */
function refuseCode(status: 403 | 404 | 409 | 410, code: CouponRefusal['code'], message: string): never {
  const refusal: CouponRefusal = { code, message };
  throw new HTTPException(status, { res: Response.json(refusal, { status }) });
}

/** Members by the code with which they invite others. */
const inviters = ({ table }: Context) => table<string>('referralCodes');
const giftCodes = ({ table }: Context) => table<Coupon>('giftCodes');
const usedGifts = ({ table }: Context) => table<string>('usedGifts');
/** Inviters by the member who has come with their code. */
const usedInvitations = ({ table }: Context) => table<string>('usedInvitations');

const find = (context: Context, code: string) =>
  giftCodes(context).get(code) ?? coupons.find((known) => known.code === code);

export const saveGiftCode = (context: Context, gift: Coupon) =>
  giftCodes(context).set(gift.code, { ...gift, gift: true });

function priced(context: Context, coupon: Coupon, uid: string): Coupon {
  if (!coupon.plan) return coupon;
  const country = readMember(context, uid)?.profile?.countryCode || 'NL';
  return { ...coupon, discount: forCountry(products[coupon.plan]?.price ?? {}, country) ?? 0 };
}

/** The code with which a member invites others. */
export function referralCode(context: Context, uid: string): string {
  // Too long to be guessed.
  const code = `FRIEND-${uid.slice(0, 10).toUpperCase()}`;
  inviters(context).set(code, uid);
  return code;
}

/** What a code is worth to a member, or to anybody. A code that is worth nothing ends the request. */
export function couponFor(context: Context, typed: string, uid = ''): Coupon {
  const code = typed.trim().toUpperCase();
  const inviter = inviters(context).get(code);
  if (inviter && inviter === uid) refuseCode(403, 'PERMISSION_DENIED', 'This is your own code.');
  if (inviter && context.accounts.get(inviter)) {
    if (uid && (membershipOf(context, uid) || usedInvitations(context).get(uid)))
      refuseCode(409, 'NEW_MEMBERS_ONLY', 'This code is for new members.');
    return priced(context, { code, ...referral }, uid);
  }
  const coupon = find(context, code);
  if (!coupon) return refuseCode(404, 'RESOURCE_NOT_FOUND', 'There is no such code.');
  if (coupon.expired) refuseCode(410, 'RESOURCE_EXPIRED', 'This code is no longer valid.');
  if (coupon.used || usedGifts(context).get(code))
    refuseCode(409, 'RESOURCE_ALREADY_USED', 'This code was used before.');
  return priced(context, coupon, uid);
}

/** The same for a code that has just been typed, which may be a guess. */
export function verifyCoupon(context: Context, typed: string, uid = ''): Coupon {
  const guesses = guessesOf(context, 'codes');
  if (guesses.areTooMany(uid)) refuse(429, 'That was a lot of codes. Please wait a minute.');
  try {
    return couponFor(context, typed, uid);
  } catch (refusal) {
    guesses.count(uid);
    throw refusal;
  }
}

/** As soon as an order is placed that it makes cheaper. */
export function redeemCoupon(context: Context, code: string, uid: string): void {
  const inviter = inviters(context).get(code);
  if (inviter) {
    usedInvitations(context).set(uid, inviter);
    context.tree.set(`Referrals/${inviter}/${uid}`, true);
    context.later.plan('thank inviter', inviter, uid);
  } else if (find(context, code)?.gift) usedGifts(context).set(code, uid);
}
