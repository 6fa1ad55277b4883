import type { Stack } from './types';

export const RedeemCodeStack: Stack = {
  gestures: true,
  routes: {
    RedeemGift: {
      title: 'app_GiftRedemption:ActivateCode.title',
      left: 'close',
      headerBackground: 'background-tertiary',
    },
    RedeemProductChoice: {
      title: 'app_SubscriptionPlans:ChoosePlan.title',
      left: 'backRow',
      right: 'closeStack',
    },
    RedeemCodeDiscountResult: { title: 'app_GiftRedemption:ActivateCode.title', left: 'none' },
    RedeemCodeResult: { header: 'none' },
  },
};
