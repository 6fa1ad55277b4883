import { fotellaAPIRequest } from '@/core/backend/catalogue';
import type { ServiceError } from '@/core/backend/ServiceError';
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

/** Prices are compared with the discount as it stands, also when that is a percentage. */
function appliesTo(
  { discount, limitToPackages }: CouponVerification,
  { key, type, price }: FormattedProduct,
) {
  if (TYPES_WITHOUT_CODES.includes(type) || key === SKU_WITHOUT_CODES) return false;
  if (!limitToPackages) return price >= discount;
  return limitToPackages.includes(Number(key)) && (type === 'album' || price >= discount);
}

/** Fails with the backend's `CouponRefusal`; without an answer, with the failure itself. */
export async function getPackagesForCouponCode(code: string): Promise<CouponPackages> {
  const { data: verification } = await fotellaAPIRequest
    .validateCouponCode({ couponCode: code })
    .catch((failure: ServiceError) => {
      throw failure.data ?? failure;
    });
  const products = Object.values(productsSelector(currentStore().getState()));
  const { discount, discountType } = verification;
  return { products: products.filter((product) => appliesTo(verification, product)), discount, discountType };
}
