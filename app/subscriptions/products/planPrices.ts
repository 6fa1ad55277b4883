import { perMonth } from '@/core/prices/perMonth';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import { type DiscountedPrice, discountedPrice } from '@/shop/codes/discountedPrice';
import type { FormattedProduct } from '@/shop/shop/types';
import { PrintSubscriptionPackages } from './packages';

const MONTHS = 12;

/** The offer of a redeemed code, when it is one for the print membership. */
export function offerForPlans(offer?: CouponPackages | null): CouponPackages | undefined {
  const isForPlans = offer?.products.some(({ key }) => PrintSubscriptionPackages.includes(key));
  return offer && isForPlans && offer.discount > 0 ? offer : undefined;
}

export interface PlanPrices {
  monthly: DiscountedPrice;
  yearly: DiscountedPrice & {
    perMonth: number;
    /** Against twelve single months. */
    savings: number;
  };
}

/** What the two plans of a package cost. All amounts are in minor units. */
export function planPrices(
  monthly: FormattedProduct,
  yearly: FormattedProduct,
  offer?: CouponPackages,
): PlanPrices {
  const { priceMonthly = monthly.price } = yearly;
  const discounted = discountedPrice(yearly, offer);
  return {
    monthly: discountedPrice(monthly, offer),
    yearly: {
      ...discounted,
      perMonth: perMonth(discounted.price),
      savings: MONTHS * priceMonthly - discounted.price,
    },
  };
}
