import type { CheckoutOrder } from './types';

/** Orders of older releases lack what every screen reads. */
export const completeOrder = (order: CheckoutOrder): CheckoutOrder => ({
  ...order,
  products: order.products ?? [],
  userAgent: { ...order.userAgent, source: order.userAgent?.source ?? '' },
});
