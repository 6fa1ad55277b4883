import { addressesInPurchase } from './addressScreens';
import { cartScreen } from './cartScreen';
import type { Stack } from './types';

const title = 'app_SubscriptionPlans:ChoosePlan.title';

export const SubscriptionPackageTypesStack: Stack = {
  left: 'backRow',
  gestures: true,
  routes: {
    SubscriptionPackageTypes: { title, left: 'close' },
    SubscriptionPlansCheckout: { title },
    Sub_Checkout: { screen: cartScreen, title },
    ...addressesInPurchase,
  },
};
