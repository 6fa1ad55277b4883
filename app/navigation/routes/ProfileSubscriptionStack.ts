import type { Stack } from './types';

export const ProfileSubscriptionStack: Stack = {
  left: 'back',
  routes: {
    ProfileSubscription: {
      title: 'app_manageSubscription:ManageSubscriptionScreen.title',
      left: 'close',
      gestures: true,
    },
    ManageSubscription: { title: 'app_manageSubscription:ManageSubscriptionScreen.title' },
    CancelReasons: { title: 'app_manageSubscription:CancelReasons.screen.title' },
    CancelOffer: { title: 'app_manageSubscription:CancelOffers.screen.title' },
    PauseMembership: { title: 'app_manageSubscription:MembershipPaused.screen.title', left: 'none' },
    CancelMembershipSuccess: {
      title: 'app_manageSubscription:MembershipCancelled.screen.title',
      left: 'none',
    },
    ComingSoon: { title: 'app_manageSubscription:ComingSoon.screen.title', left: 'none' },
  },
};
