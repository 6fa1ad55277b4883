import type { CouponPackages } from './couponPackages';
import type { FormattedProduct } from './types';

/** There are dearer variants of these. */
const FROM_TYPES = ['album', 'subscription', 'wall', 'coupon'];

export interface CardPrice {
  isFrom: boolean;
  /** In minor units, as the member pays it; for a month when the product pays for several. */
  price: number;
  /** Without the member's code. */
  fullPrice?: number;
}

/** In minor units. */
export function discountOn({ key, price }: FormattedProduct, offer?: CouponPackages | null): number {
  if (!offer?.products.some((product) => product.key === key)) return 0;
  return offer.discountType === 'percent' ? Math.round((price * offer.discount) / 100) : offer.discount;
}

/** What a product's card says of its price, with the code that the member has redeemed. */
export function cardPrice(product: FormattedProduct, offer?: CouponPackages | null): CardPrice {
  const { type, price, prepaidMonths } = product;
  if (!FROM_TYPES.includes(type)) return { isFrom: false, price };
  const months = (type !== 'coupon' && prepaidMonths) || 1;
  const discount = discountOn(product, offer);
  const perMonth = (amount: number) => Math.round(amount / months);
  return {
    isFrom: true,
    price: perMonth(Math.max(0, price - discount)),
    fullPrice: discount > 0 ? perMonth(price) : undefined,
  };
}
