import type { RootState } from '@/core/store/types';
import { productSelector } from './selectors';
import { ClassicMonthlyPackageId } from './skuGroups';
import type { FormattedProduct } from './types';

/** What a member pays for a product in the place of the month's photo set, which the month's price has paid for. */
export function upgradeCostSelector(state: RootState, { price, shippingCost = 0 }: FormattedProduct): number {
  const month = productSelector(state, ClassicMonthlyPackageId);
  return price + shippingCost - (month?.price ?? 0);
}
