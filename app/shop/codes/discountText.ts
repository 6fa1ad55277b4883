import { formatPrice2 } from '@/core/prices/priceTexts';
import type { CouponPackages } from './couponPackages';

/** "20%", or an amount. */
export const discountText = ({ discount, discountType }: CouponPackages) =>
  discountType === 'percent' ? `${discount}%` : formatPrice2(discount);
