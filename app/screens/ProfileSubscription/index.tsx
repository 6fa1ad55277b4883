import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { isUserAnonymous } from '@/account/user/slice';
import { BusyCover } from '@/components/BusyCover';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { menuScrollContainerContent } from '@/components/theme/layoutStyles';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { useLoading } from '@/core/appContext/useLoading';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { go } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import { refreshUserSubscription } from '@/subscriptions/subscription/operations';
import { subscriptionSelector } from '@/subscriptions/subscription/slice';
import { confirmUnpause, useUnpause } from '@/subscriptions/subscription/useUnpause';
import { MembershipCard } from '@/subscriptions/views/MembershipCard';
import { Benefits } from './Benefits';
import { PlanOffer } from './PlanOffer';
import { Settings } from './Settings';
import { usePaymentMethodChange } from './usePaymentMethodChange';

const SCREEN = 'ProfileSubscription';

function useMembership() {
  const dispatch = useAppDispatch();
  const membership = useAppSelector(subscriptionSelector);
  const loading = useLoading(async () => {
    const isRead = await dispatch(refreshUserSubscription());
    if (!isRead) throw new Error('The membership cannot be read');
  });
  return { membership, ...loading };
}

/** What the member has, what it brings, and all that can be done about it. */
export function ProfileSubscription() {
  const styles = useThemedStyles(createStyles);
  const { membership, phase, load } = useMembership();
  const [isChanging, changePaymentMethod] = usePaymentMethodChange();
  const { isUnpausing, unpause } = useUnpause({
    screen: SCREEN,
    failed: 'failed to unpase',
    stillPaused: 'failed to unpause - still has pausedAt value',
  });
  useEffect(() => trackScreenChange(SCREEN), []);

  if (!membership.packageId) {
    // Nobody who may be a member is offered a second membership.
    const isKnown = phase === 'loaded' || isUserAnonymous() !== false;
    return isKnown ? <PlanOffer /> : <MissingContent isLoading={phase === 'loading'} onRetry={load} />;
  }

  const manage = () => {
    if (!membership.pausedAt) {
      trackEvent('manage_subscription_selected');
      go('ManageSubscription');
      return;
    }
    trackEvent('unpause_subscription_selected');
    confirmUnpause(
      () => {
        trackEvent('unpause_alert_unpause_selected');
        unpause();
      },
      () => trackEvent('unpause_alert_cancel_selected'),
    );
  };
  return (
    <OfflineBannerContainer style={styles.screen}>
      <ScrollView contentContainerStyle={menuScrollContainerContent}>
        <MembershipCard />
        <Benefits />
        <Settings onChangePaymentMethod={changePaymentMethod} onManage={manage} />
      </ScrollView>
      {(isChanging || isUnpausing) && <BusyCover />}
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['expanded-background-color-1'] },
  });
