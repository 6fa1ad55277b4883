import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { isUserAnonymous } from '@/account/user/slice';
import { BusyCover } from '@/components/BusyCover';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { menuScrollContainerContent } from '@/components/theme/layoutStyles';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { useReturn } from '@/core/appContext/useReturn';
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

/** The record is read anew when the screen opens, and when the member comes back to it. */
function useMembership() {
  const dispatch = useAppDispatch();
  const membership = useAppSelector(subscriptionSelector);
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const load = async () => {
    setPhase('loading');
    setPhase((await dispatch(refreshUserSubscription())) ? 'loaded' : 'failed');
  };
  const open = useEffectEvent(load);
  useEffect(() => {
    open();
  }, []);
  useReturn(load);
  return { membership, phase, load };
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
