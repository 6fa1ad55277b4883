import { addressesInPurchase } from './addressScreens';
import { cartScreen } from './cartScreen';
import type { Stack } from './types';

export const CheckoutStack: Stack = {
  routes: {
    Checkout: { screen: cartScreen, title: 'app_screens:Checkout_title', left: 'none', right: 'close' },
    ...addressesInPurchase,
  },
};
