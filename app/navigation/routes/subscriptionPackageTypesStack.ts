import type { Stack } from './types';

const title = 'app_SubscriptionPlans:ChoosePlan.title';

export const subscriptionPackageTypesStack: Stack = {
  left: 'backRow',
  gestures: true,
  routes: {
    SubscriptionPackageTypes: { title, left: 'close' },
    SubscriptionPlansCheckout: { title },
    Sub_Checkout: { title },
  },
};
