import type { Stack } from './types';

export const redeemGift = () => import('@/screens/RedeemGift').then((it) => it.RedeemGift);

export const RedeemCodeStack: Stack = {
  gestures: true,
  routes: {
    RedeemGift: {
      screen: redeemGift,
      title: 'app_GiftRedemption:ActivateCode.title',
      left: 'close',
      headerBackground: 'colors-salmon',
    },
    RedeemProductChoice: {
      screen: () => import('@/screens/RedeemProductChoice').then((it) => it.RedeemProductChoice),
      title: 'app_SubscriptionPlans:ChoosePlan.title',
      left: 'backRow',
      right: 'closeStack',
    },
    RedeemCodeDiscountResult: {
      screen: () => import('@/screens/RedeemCodeDiscountResult').then((it) => it.RedeemCodeDiscountResult),
      title: 'app_GiftRedemption:ActivateCode.title',
      left: 'none',
    },
    RedeemCodeResult: {
      screen: () => import('@/screens/RedeemCodeResult').then((it) => it.RedeemCodeResult),
      header: 'none',
    },
  },
};
