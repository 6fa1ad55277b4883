import { failureText, type ServiceError } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { translate, translateOr } from '@/core/texts/translate';
import { needProducts } from '../shop/operations';
import { type CouponPackages, getPackagesForCouponCode } from './couponPackages';
import { getUsersMGMCode, validateCouponCodeForUser } from './memberCodes';
import { refusalOf } from './refusalOf';

/** The code itself is no good. Its `message` says why, in the member's words. */
export class CodeRefusal extends Error {}

function inWords(failure: unknown): unknown {
  const code = refusalOf(failure);
  if (!code) return failure;
  return new CodeRefusal(translateOr((failure as ServiceError).message, `app_error:RedeemGift.${code}`));
}

/** What the member reads when a code could not be checked, or is no good. */
export const failureWords = (failure: unknown) =>
  failure instanceof CodeRefusal ? failure.message : failureText(failure);

/** People type blanks where the card has them, and small letters. */
export const cleanCode = (typed: string) => typed.replace(/\s/g, '').toUpperCase();

/** What a code is worth to the member who is signed in now. Fails with a `CodeRefusal` when it is worth nothing. */
export async function checkCode(code: string): Promise<CouponPackages> {
  const ownCode = await getUsersMGMCode();
  if (ownCode.toUpperCase() === code) {
    throw new CodeRefusal(translate('app_error:AddCouponCode.permission_denied'));
  }
  try {
    await validateCouponCodeForUser(code);
    // What a code is for cannot be told without them.
    await store.dispatch(needProducts());
    const offer = await getPackagesForCouponCode(code);
    if (offer.discount > 0 && offer.products.length > 0) return offer;
  } catch (failure) {
    throw inWords(failure);
  }
  throw new CodeRefusal(translate('app_error:RedeemGift.NoValidProductsFound'));
}
