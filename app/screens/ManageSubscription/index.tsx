import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BusyCover } from '@/components/BusyCover';
import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { menuScrollContainerContent } from '@/components/theme/layoutStyles';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { subscriptionSelector } from '@/subscriptions/subscription/slice';
import { confirmReturn, useUnpause } from '@/subscriptions/subscription/useUnpause';
import { MembershipCard } from '@/subscriptions/views/MembershipCard';

/** Analytics know both ways out of the monthly payments by one name. */
function leave(route: 'PauseSubscription' | 'CancelReasons'): void {
  trackEvent('manage_sub_cancel_subscription');
  go(route);
}

/** The ways out of the monthly payments, and back while the months that were paid ahead last. */
export function ManageSubscription() {
  const styles = useThemedStyles(createStyles);
  const { prepaidUntil, cancelledFrom } = useAppSelector(subscriptionSelector);
  const { isUnpausing, unpause } = useUnpause({
    screen: 'ManageMembership',
    failed: 'could not unpause',
    stillPaused: 'could not unpause. still pausedAt value',
  });
  useEffect(() => trackScreenChange('ManageMembership'), []);
  return (
    <OfflineBannerContainer style={styles.screen}>
      <ScrollView contentContainerStyle={menuScrollContainerContent}>
        <MembershipCard />
        <MenuSection title={translate('app_menu:ManageSubscription.label')}>
          {!prepaidUntil && (
            <MenuRow
              icon="pause"
              label={translate('app_menu:Menu.pauseSubscription.label')}
              detail={translate('app_menu:Menu.pauseSubscription.detail.label')}
              onPress={() => leave('PauseSubscription')}
            />
          )}
          {cancelledFrom ? (
            <MenuRow
              icon="refresh"
              label={translate('app_manageSubscription:Subscription.reactivate.button')}
              onPress={() => confirmReturn(unpause)}
            />
          ) : (
            <MenuRow
              icon="warning"
              label={translate('app_menu:Menu.cancelSubscription.label')}
              onPress={() => leave('CancelReasons')}
            />
          )}
        </MenuSection>
      </ScrollView>
      {isUnpausing && <BusyCover />}
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['expanded-background-color-1'] },
  });
