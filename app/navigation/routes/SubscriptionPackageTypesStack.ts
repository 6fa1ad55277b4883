import { addressesInPurchase } from './addressScreens';
import { cartScreen } from './cartScreen';
import type { Route, Stack } from './types';

const title = 'app_SubscriptionPlans:ChoosePlan.title';

export const planChoice: Route = {
  screen: () => import('@/screens/SubscriptionPlansCheckout').then((it) => it.SubscriptionPlansCheckout),
  title,
};

export const SubscriptionPackageTypesStack: Stack = {
  left: 'backRow',
  gestures: true,
  routes: {
    SubscriptionPackageTypes: {
      screen: () => import('@/screens/SubscriptionPackageTypes').then((it) => it.SubscriptionPackageTypes),
      title,
      left: 'close',
    },
    SubscriptionPlansCheckout: planChoice,
    Sub_Checkout: { screen: cartScreen, title },
    ...addressesInPurchase,
  },
};
