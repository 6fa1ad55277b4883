import { addressesInPurchase } from './addressScreens';
import { cartScreen } from './cartScreen';
import type { Stack } from './types';

export const CheckoutStack: Stack = {
  routes: {
    Checkout: { screen: cartScreen, title: 'Cart', left: 'none', right: 'close' },
    ...addressesInPurchase,
  },
};
