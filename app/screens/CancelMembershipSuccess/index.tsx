import picture from '@/assets/images/membership_cancelled.png';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import type { ScreenProps } from '@/navigation/routes/params';
import { refreshUserSubscription } from '@/subscriptions/subscription/operations';
import { subscriptionSelector } from '@/subscriptions/subscription/slice';
import { confirmReturn, confirmUnpause, useUnpause } from '@/subscriptions/subscription/useUnpause';
import { MembershipResult } from '@/subscriptions/views/MembershipResult';

export function CancelMembershipSuccess({ navigation }: ScreenProps<'CancelMembershipSuccess'>) {
  const dispatch = useAppDispatch();
  const { pausedAt, cancelledFrom } = useAppSelector(subscriptionSelector);
  const [isAsking, run] = useSingleRun();
  const { isUnpausing, unpause } = useUnpause({
    screen: 'CancelSubscriptionSuccess',
    failed: 'could not unpause',
    stillPaused: 'could not unpause. no pausedAt value',
    onEnd: (isActive) => {
      trackEvent(`cancelled_subscription_success_reactivate_${isActive ? 'success' : 'error'}`);
      if (isActive && navigation.isFocused()) navigation.popToTop();
    },
  });
  const reactivate = () =>
    run(async () => {
      trackEvent('cancelled_subscription_success_reactivate_selected');
      // Where nothing can be followed live, the record of the cancellation does not arrive by itself.
      const isKnown = pausedAt || cancelledFrom || (await dispatch(refreshUserSubscription()));
      if (!navigation.isFocused()) return;
      if (isKnown) confirmReturn(unpause);
      else confirmUnpause(unpause);
    });
  const goOn = () => {
    trackEvent('cancelled_subscription_success_continue');
    navigation.popToTop();
  };
  return (
    <MembershipResult
      name="CancelMembershipSuccess"
      picture={picture}
      title={translate('app_manageSubscription:MembershipCancelled.title')}
      text={translate('app_manageSubscription:MembershipCancelled.subtitle')}
      undo={{
        label: translate('app_manageSubscription:MembershipCancelled.reactivate.button'),
        isRunning: isAsking || isUnpausing,
        onPress: reactivate,
      }}
      next={{ label: translate('app_manageSubscription:MembershipCancelled.continue.button'), onPress: goOn }}
    />
  );
}
