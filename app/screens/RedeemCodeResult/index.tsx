import type { ScreenProps } from '@/navigation/routes/params';
import { MembershipBegun } from '@/subscriptions/views/MembershipBegun';

/** The code has become a membership. */
export const RedeemCodeResult = ({ navigation }: ScreenProps<'RedeemCodeResult'>) => (
  <MembershipBegun
    texts="app_GiftRedemption:RedemptionSuccessResult"
    continueHandler={() => navigation.getParent()?.goBack()}
  />
);
