import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { currentStore } from '@/core/store/current';
import { productsSelector } from '../shop/selectors';
import { GIFT_SET } from '../shop/skuGroups';
import type { FormattedProduct } from '../shop/types';
import type { CouponVerification } from './types';

/** What a code is worth, and on what. */
export interface CouponPackages extends Pick<CouponVerification, 'discount' | 'discountType'> {
  /** In the order of the catalogue. */
  products: FormattedProduct[];
}

const TYPES_WITHOUT_CODES = ['coupon', 'cloud-subscription', 'scrapbooking'];

function productsFor(
  { discount, discountType, limitToPackages }: CouponVerification,
  catalogue: FormattedProduct[],
): FormattedProduct[] {
  const covered = catalogue.filter(
    ({ key, type }) =>
      !TYPES_WITHOUT_CODES.includes(type) &&
      key !== GIFT_SET &&
      (!limitToPackages || limitToPackages.includes(Number(key))),
  );
  if (discountType === 'percent') return covered;
  // Nothing is left over of the amount, except on a photo book that it is meant for.
  const usingItUp = covered.filter(
    ({ type, price }) => price >= discount || (limitToPackages && type === 'album'),
  );
  // A gift from a country where its plan costs more is good for that plan all the same.
  return usingItUp.length === 0 && limitToPackages ? covered : usingItUp;
}

export async function getPackagesForCouponCode(code: string): Promise<CouponPackages> {
  const { data: verification } = await fotellaAPIRequest.validateCouponCode({ couponCode: code });
  const { discount, discountType } = verification;
  const catalogue = Object.values(productsSelector(currentStore().getState()));
  return { products: productsFor(verification, catalogue), discount, discountType };
}
