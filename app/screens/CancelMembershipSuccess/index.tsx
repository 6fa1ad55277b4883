import picture from '@/assets/images/membership_cancelled.png';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { confirmReturn, useUnpause } from '@/subscriptions/subscription/useUnpause';
import { MembershipResult } from '@/subscriptions/views/MembershipResult';

export function CancelMembershipSuccess({ navigation }: ScreenProps<'CancelMembershipSuccess'>) {
  const { isUnpausing, unpause } = useUnpause({
    screen: 'CancelSubscriptionSuccess',
    failed: 'could not unpause',
    stillPaused: 'could not unpause. no pausedAt value',
    onEnd: (isActive) => {
      trackEvent(`cancelled_subscription_success_reactivate_${isActive ? 'success' : 'error'}`);
      if (isActive && navigation.isFocused()) navigation.popToTop();
    },
  });
  const reactivate = () => {
    trackEvent('cancelled_subscription_success_reactivate_selected');
    confirmReturn(unpause);
  };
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
        isRunning: isUnpausing,
        onPress: reactivate,
      }}
      next={{ label: translate('app_manageSubscription:MembershipCancelled.continue.button'), onPress: goOn }}
    />
  );
}
