import type { FormattedProduct } from '../shop/types';
import type { CouponPackages } from './couponPackages';

export interface DiscountedPrice {
  /** In minor units, as the member pays it. */
  price: number;
  /** Without the member's code. */
  fullPrice?: number;
}

/** What a product costs with the code that the member has redeemed. */
export function discountedPrice(product: FormattedProduct, offer?: CouponPackages | null): DiscountedPrice {
  const { price } = product;
  const discount = discountOn(product, offer);
  return discount > 0 ? { price: Math.max(0, price - discount), fullPrice: price } : { price };
}

/** In minor units. */
function discountOn({ key, price }: FormattedProduct, offer?: CouponPackages | null): number {
  if (!offer?.products.some((product) => product.key === key)) return 0;
  return offer.discountType === 'percent' ? Math.round((price * offer.discount) / 100) : offer.discount;
}
