import { PLANS_FOR_CODES } from '../shop/skuGroups';
import type { FormattedProduct } from '../shop/types';
import type { CouponPackages } from './couponPackages';
import { discountedPrice } from './discountedPrice';

/** First those that `ordering` names, in its order. */
export function plansFor(products: FormattedProduct[], ordering: string[] = []): FormattedProduct[] {
  const placeOf = (key: string) => [...ordering, key].indexOf(key);
  return products
    .filter(({ key }) => PLANS_FOR_CODES.includes(key))
    .sort((one, other) => placeOf(one.key) - placeOf(other.key) || Number(one.key) - Number(other.key));
}

/** The plan that was given: an amount that pays for all of it. */
export const givenPlan = (offer: CouponPackages) =>
  offer.discountType === 'fixed'
    ? plansFor(offer.products).find((plan) => discountedPrice(plan, offer).price === 0)
    : undefined;
