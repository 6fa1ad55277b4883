import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { subscriptionSelector } from '@/subscriptions/subscription/slice';
import { confirmUnpause, useUnpause } from '@/subscriptions/subscription/useUnpause';

/** A way to stay: the membership rests, or goes on when it rests already. */
export function PauseOffer() {
  const styles = useThemedStyles(createStyles);
  const { packageId, pausedAt } = useAppSelector(subscriptionSelector);
  const { isUnpausing, unpause } = useUnpause({
    screen: 'DeleteUserInfo',
    failed: 'Could not unpause subscription',
    stillPaused: 'Could not unpause subscription - no paused at value',
  });
  if (!packageId) return null;

  const pause = () => {
    trackEvent('pause_subscription_selected');
    go('CancelReasons');
  };
  const goOn = () => {
    trackEvent('unpause_subscription_selected');
    confirmUnpause(unpause);
  };
  return (
    <View style={styles.box}>
      <PrimaryText type="body-bold" style={styles.text}>
        {translate('app_menu:DataRemovalScreen.Pause.body')}
      </PrimaryText>
      <ButtonPrimary isLoading={isUnpausing} onPress={pausedAt ? goOn : pause} style={styles.button}>
        {translate('app_menu:DataRemovalScreen.pauseAccount.button')}
      </ButtonPrimary>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    box: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: table['promo-bg'] },
    text: { textAlign: 'center', color: table['promo-text'] },
    button: { width: '100%' },
  });
