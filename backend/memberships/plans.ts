import {
  ClassicMonthlyPackageId,
  ClassicYearlyPackageId,
  ClassicYearlyWithScrapbookPackageId,
  FamilyMonthlyPackageId,
  SUBSCRIPTION_CLASSIC_PRODUCT_SKUS,
  SUBSCRIPTION_FAMILY_PRODUCT_SKUS,
} from '../../app/shop/shop/skuGroups';
import type { Subscription } from '../../app/subscriptions/subscription/types';
import { products } from '../shop/products';

/** How many months are paid at once; 0 for a plan that is paid by the month. */
export const monthsOf = (packageId = '') => products[packageId]?.prepaidMonths ?? 0;

export const isFamily = (packageId = '') => SUBSCRIPTION_FAMILY_PRODUCT_SKUS.includes(packageId);

/** Whether a product begins a membership, or changes one. */
export const isPlan = (sku: string) => SUBSCRIPTION_CLASSIC_PRODUCT_SKUS.includes(sku) || isFamily(sku);

/** The same prints, paid by the month. */
export const byTheMonth = (packageId = '') => {
  if (!monthsOf(packageId)) return packageId;
  return isFamily(packageId) ? FamilyMonthlyPackageId : ClassicMonthlyPackageId;
};

/** A plan is paid again for as long as it was bought for; one that was a gift goes on by the month. */
export function nextPlan({ packageId = '', termType }: Subscription): string {
  if (termType === 'gift') return byTheMonth(packageId);
  // The scrapbook comes once.
  return packageId === ClassicYearlyWithScrapbookPackageId ? ClassicYearlyPackageId : packageId;
}
