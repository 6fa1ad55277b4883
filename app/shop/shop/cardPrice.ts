import type { CouponPackages } from './couponPackages';
import type { FormattedProduct } from './types';

/** There are dearer variants of these. */
const FROM_TYPES = ['album', 'subscription', 'wall', 'coupon'];

export interface DiscountedPrice {
  /** In minor units, as the member pays it. */
  price: number;
  /** Without the member's code. */
  fullPrice?: number;
}

/** For a month when the product pays for several. */
export interface CardPrice extends DiscountedPrice {
  isFrom: boolean;
}

/** What a product costs with the code that the member has redeemed. */
export function discountedPrice(product: FormattedProduct, offer?: CouponPackages | null): DiscountedPrice {
  const { price } = product;
  const discount = discountOn(product, offer);
  return discount > 0 ? { price: Math.max(0, price - discount), fullPrice: price } : { price };
}

/** In minor units. */
export function discountOn({ key, price }: FormattedProduct, offer?: CouponPackages | null): number {
  if (!offer?.products.some((product) => product.key === key)) return 0;
  return offer.discountType === 'percent' ? Math.round((price * offer.discount) / 100) : offer.discount;
}

/** What a product's card says of its price, with the code that the member has redeemed. */
export function cardPrice(product: FormattedProduct, offer?: CouponPackages | null): CardPrice {
  const { type, prepaidMonths } = product;
  if (!FROM_TYPES.includes(type)) return { isFrom: false, price: product.price };
  const { price, fullPrice } = discountedPrice(product, offer);
  const months = (type !== 'coupon' && prepaidMonths) || 1;
  const perMonth = (amount: number) => Math.trunc(amount / months);
  return {
    isFrom: true,
    price: perMonth(price),
    fullPrice: fullPrice === undefined ? undefined : perMonth(fullPrice),
  };
}
