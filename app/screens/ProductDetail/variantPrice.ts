import { percentDifference } from '@/core/prices/percentDifference';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import { type DiscountedPrice, discountedPrice } from '@/shop/codes/discountedPrice';
import { PHOTOBOOK_SKUS } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';

export interface VariantPrice extends DiscountedPrice {
  isFrom?: boolean;
  isPerMonth?: boolean;
  /** In percent, against paying month by month. */
  savings?: number;
}

interface Comparison {
  offer?: CouponPackages | null;
  /** Comes with the yearly plan of SKU 3. */
  starterSet?: FormattedProduct;
}

/** What the choice among a product's variants says of the price of one. */
export function variantPrice(
  product: FormattedProduct,
  { offer, starterSet }: Comparison = {},
): VariantPrice {
  const { key, price, prepaidMonths = 0, priceMonthly = price } = product;
  const perMonth = prepaidMonths ? Math.trunc(price / prepaidMonths) : price;
  const savings = percentDifference(perMonth, priceMonthly, 0);
  switch (key) {
    case '2':
    case '8':
      return { price, isPerMonth: true };
    case '3': {
      if (!starterSet || !prepaidMonths) return { price, savings };
      const apart = priceMonthly * prepaidMonths + starterSet.price;
      return { price, savings: percentDifference(price, apart, 0) };
    }
    case '4':
    case '7':
    case '9':
      return { price: perMonth, isPerMonth: true, savings };
    case '5':
      return { price: perMonth, isPerMonth: true, savings: savings || undefined };
    default:
      return PHOTOBOOK_SKUS.includes(key) ? { ...discountedPrice(product, offer), isFrom: true } : { price };
  }
}
