import { addressesInPurchase } from './addressScreens';
import { membershipScreens, profileSubscription } from './membershipScreens';
import type { Stack } from './types';

export const ProfileSubscriptionStack: Stack = {
  left: 'back',
  routes: {
    ProfileSubscription: {
      screen: profileSubscription,
      title: 'app_manageSubscription:ManageSubscriptionScreen.title',
      left: 'close',
      gestures: true,
    },
    ...membershipScreens,
    ...addressesInPurchase,
  },
};
