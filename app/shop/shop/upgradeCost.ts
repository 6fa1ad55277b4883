import type { FormattedProduct } from './types';

/** In minor units: what the month's photo set is worth when it is given up. */
export const MONTHLY_SET = 895;

/** What a member pays for a product in the place of the month's photo set. */
export const upgradeCost = ({ price, shippingCost = 0 }: FormattedProduct) =>
  price + shippingCost - MONTHLY_SET;
