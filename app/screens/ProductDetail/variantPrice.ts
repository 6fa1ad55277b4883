/*
 * Works out which price to show for a variant, whether it is a price per month, and what it saves
 * against paying monthly. The month price and its savings are computed first for all products, and
 * the switch on the key then picks which of them to use. Photo books alone take an offer into
 * account.
 */
import { percentDifference } from '@/core/prices/percentDifference';
import { perMonth } from '@/core/prices/perMonth';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import { type DiscountedPrice, discountedPrice } from '@/shop/codes/discountedPrice';
import {
  ClassicHalfYearPackageId,
  ClassicMonthlyPackageId,
  ClassicQuarterPackageId,
  ClassicYearlyPackageId,
  ClassicYearlyWithScrapbookPackageId,
  FamilyMonthlyPackageId,
  FamilyYearlyPackageId,
  PHOTOBOOK_SKUS,
} from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';

/**
 * Adds to the discounted price what the plans need; a flag that does not apply is left out.
 */
export interface VariantPrice extends DiscountedPrice {
  isFrom?: boolean;
  isPerMonth?: boolean;
  /** In percent, against paying month by month. */
  savings?: number;
}

interface Comparison {
  offer?: CouponPackages | null;
  /** Comes with the yearly plan with a scrapbook. */
  starterSet?: FormattedProduct;
}

/** What the choice among a product's variants says of the price of one. */
export function variantPrice(
  product: FormattedProduct,
  { offer, starterSet }: Comparison = {},
): VariantPrice {
  const { key, price, prepaidMonths = 0, priceMonthly = price } = product;
  // Missing or zero months count as one, which keeps the divisor above zero. A price of 900 over
  // 12 months gives 75, and against 100 a month that saves 25 percent.
  const monthPrice = perMonth(price, prepaidMonths || 1);
  const savings = percentDifference(monthPrice, priceMonthly, 0);
  switch (key) {
    case ClassicMonthlyPackageId:
    case FamilyMonthlyPackageId:
      return { price, isPerMonth: true };
    case ClassicYearlyWithScrapbookPackageId: {
      // Without the set or the number of months there is no sum to compare with, so the monthly
      // savings stand in. The price remains the full amount and is not divided.
      if (!starterSet || !prepaidMonths) return { price, savings };
      const apart = priceMonthly * prepaidMonths + starterSet.price;
      return { price, savings: percentDifference(price, apart, 0) };
    }
    case ClassicHalfYearPackageId:
    case ClassicYearlyPackageId:
    case FamilyYearlyPackageId:
      return { price: monthPrice, isPerMonth: true, savings };
    case ClassicQuarterPackageId:
      // Zero savings become undefined here, while the longer plans keep their 0.
      return { price: monthPrice, isPerMonth: true, savings: savings || undefined };
    default:
      return PHOTOBOOK_SKUS.includes(key) ? { ...discountedPrice(product, offer), isFrom: true } : { price };
  }
}
