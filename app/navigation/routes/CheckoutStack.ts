import { addressesInPurchase } from './addressScreens';
import type { Stack } from './types';

export const CheckoutStack: Stack = {
  routes: { Checkout: { title: 'Cart', left: 'none', right: 'close' }, ...addressesInPurchase },
};
