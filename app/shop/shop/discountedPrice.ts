import type { CouponPackages } from './couponPackages';
import type { FormattedProduct } from './types';

/** What a code takes off a price that it covers, in minor units; the shop rounds a share in the same way. */
export const worthOn = (price: number, { discount, discountType }: CouponPackages): number =>
  discountType === 'percent' ? Math.round((price * discount) / 100) : discount;

export interface DiscountedPrice {
  /** In minor units, as the member pays it. */
  price: number;
  /** Without the member's code. */
  fullPrice?: number;
}

/** What a product costs with the code that the member has redeemed. */
export function discountedPrice(
  { key, price }: FormattedProduct,
  offer?: CouponPackages | null,
): DiscountedPrice {
  const isCovered = offer?.products.some((product) => product.key === key);
  const worth = isCovered ? worthOn(price, offer!) : 0;
  return worth > 0 ? { price: Math.max(0, price - worth), fullPrice: price } : { price };
}
