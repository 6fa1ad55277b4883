import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { currentStore } from '@/core/store/current';
import type { CouponVerification } from '@/subscriptions/coupons/types';
import { productsSelector } from './selectors';
import type { FormattedProduct } from './types';

/** What a code is worth, and on what. */
export interface CouponPackages extends Pick<CouponVerification, 'discount' | 'discountType'> {
  /** In the order of the catalogue. */
  products: FormattedProduct[];
}

const TYPES_WITHOUT_CODES = ['coupon', 'cloud-subscription', 'scrapbooking'];
const SKU_WITHOUT_CODES = '901';

/** Nothing is left over of an amount, except on a photo book that it is meant for. */
function appliesTo(
  { discount, discountType, limitToPackages }: CouponVerification,
  { key, type, price }: FormattedProduct,
) {
  if (TYPES_WITHOUT_CODES.includes(type) || key === SKU_WITHOUT_CODES) return false;
  const isUsedUp = discountType === 'percent' || price >= discount;
  if (!limitToPackages) return isUsedUp;
  return limitToPackages.includes(Number(key)) && (type === 'album' || isUsedUp);
}

export async function getPackagesForCouponCode(code: string): Promise<CouponPackages> {
  const { data: verification } = await fotellaAPIRequest.validateCouponCode({ couponCode: code });
  const products = Object.values(productsSelector(currentStore().getState()));
  const { discount, discountType } = verification;
  return { products: products.filter((product) => appliesTo(verification, product)), discount, discountType };
}
