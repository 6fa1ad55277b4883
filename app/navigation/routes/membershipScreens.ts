import type { Stack } from './types';

/** What a member does with the membership, from the menu and from a link. */
export const membershipScreens: Stack['routes'] = {
  ManageSubscription: {
    screen: () => import('@/screens/ManageSubscription').then((it) => it.ManageSubscription),
    title: 'app_manageSubscription:ManageSubscriptionScreen.title',
  },
  UpsellMembership: {
    screen: () => import('@/screens/UpsellMembership').then((it) => it.UpsellMembership),
    title: 'app_screens:UpsellSubscription.screen.title',
  },
  PauseSubscription: {
    screen: () => import('@/screens/PauseSubscription').then((it) => it.PauseSubscription),
    title: 'app_screens:PauseSubscription.screen.title',
  },
  CancelReasons: {
    screen: () => import('@/screens/CancelReasons').then((it) => it.CancelReasons),
    title: 'app_manageSubscription:CancelReasons.screen.title',
  },
  CancelOffer: {
    screen: () => import('@/screens/CancelOffer').then((it) => it.CancelOffer),
    title: 'app_manageSubscription:CancelOffers.screen.title',
  },
  PauseMembership: {
    screen: () => import('@/screens/PauseMembership').then((it) => it.PauseMembership),
    title: 'app_manageSubscription:MembershipPaused.screen.title',
    left: 'none',
  },
  CancelMembershipSuccess: {
    screen: () => import('@/screens/CancelMembershipSuccess').then((it) => it.CancelMembershipSuccess),
    title: 'app_manageSubscription:MembershipCancelled.screen.title',
    left: 'none',
  },
  ComingSoon: {
    screen: () => import('@/screens/ComingSoon').then((it) => it.ComingSoon),
    title: 'app_manageSubscription:ComingSoon.screen.title',
    left: 'none',
  },
};

export const memberGetMember = () =>
  import('@/screens/MemberGetMember').then(({ MemberGetMember }) => MemberGetMember);

export const profileSubscription = () =>
  import('@/screens/ProfileSubscription').then((it) => it.ProfileSubscription);
