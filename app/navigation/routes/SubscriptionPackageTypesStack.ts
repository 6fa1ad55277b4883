import { addressesInPurchase } from './addressScreens';
import { cartScreen } from './cartScreen';
import type { Stack } from './types';

const title = 'app_SubscriptionPlans:ChoosePlan.title';

export const SubscriptionPackageTypesStack: Stack = {
  left: 'backRow',
  gestures: true,
  routes: {
    SubscriptionPackageTypes: {
      screen: () => import('@/screens/SubscriptionPackageTypes').then((it) => it.SubscriptionPackageTypes),
      title,
      left: 'close',
    },
    SubscriptionPlansCheckout: {
      screen: () => import('@/screens/SubscriptionPlansCheckout').then((it) => it.SubscriptionPlansCheckout),
      title,
    },
    Sub_Checkout: { screen: cartScreen, title },
    ...addressesInPurchase,
  },
};
