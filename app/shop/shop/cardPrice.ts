import { perMonth } from '@/core/prices/perMonth';
import type { CouponPackages } from '../codes/couponPackages';
import { type DiscountedPrice, discountedPrice } from '../codes/discountedPrice';
import type { FormattedProduct } from './types';

/** There are dearer variants of these. */
const FROM_TYPES = ['album', 'subscription', 'wall', 'coupon'];

/** For a month when the product pays for several. */
export interface CardPrice extends DiscountedPrice {
  isFrom: boolean;
}

/** What a product's card says of its price, with the code that the member has redeemed. */
export function cardPrice(product: FormattedProduct, offer?: CouponPackages | null): CardPrice {
  const { type, prepaidMonths } = product;
  if (!FROM_TYPES.includes(type)) return { isFrom: false, price: product.price };
  const { price, fullPrice } = discountedPrice(product, offer);
  const months = (type !== 'coupon' && prepaidMonths) || 1;
  return {
    isFrom: true,
    price: perMonth(price, months),
    fullPrice: fullPrice === undefined ? undefined : perMonth(fullPrice, months),
  };
}
