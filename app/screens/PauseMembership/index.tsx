import picture from '@/assets/images/membership_paused.png';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { confirmUnpause, useUnpause } from '@/subscriptions/subscription/useUnpause';
import { MembershipResult } from '@/subscriptions/views/MembershipResult';

export function PauseMembership({ navigation, route }: ScreenProps<'PauseMembership'>) {
  const { isUnpausing, unpause } = useUnpause({
    screen: 'PauseMembership',
    failed: 'could not unpause subscription.',
    stillPaused: 'could not unpause subscription. still pausedAt value',
    onEnd: (isActive) => {
      trackEvent(`paused_sub_success_unpause_${isActive ? 'success' : 'error'}`);
      if (isActive && navigation.isFocused()) navigation.popToTop();
    },
  });
  const confirmed = () => {
    trackEvent('paused_sub_success_unpause');
    unpause();
  };
  const goOn = () => {
    trackEvent('paused_sub_success_continue');
    navigation.popToTop();
  };
  return (
    <MembershipResult
      name="PauseMembershipSuccess"
      picture={picture}
      title={translate('app_manageSubscription:MembershipPaused.title', route.params)}
      text={translate('app_manageSubscription:MembershipPaused.subtitle')}
      undo={{
        label: translate('app_manageSubscription:MembershipPaused.unpause.button'),
        isRunning: isUnpausing,
        onPress: () => confirmUnpause(confirmed),
      }}
      next={{ label: translate('app_manageSubscription:MembershipPaused.continue.button'), onPress: goOn }}
    />
  );
}
