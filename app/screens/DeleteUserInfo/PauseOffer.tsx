import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';
import { AppContext } from '@/core/appContext/AppContext';
import { showGeneralError } from '@/core/generalError';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import { unpauseUserSubscription } from '@/subscriptions/subscription/operations';
import { subscriptionPausedAtSelector } from '@/subscriptions/subscription/slice';

const NOT_UNPAUSED = 'Could not unpause subscription';

function showUnpauseError(details: object): void {
  trackEvent('user_error', { screen: 'DeleteUserInfo', error_message: NOT_UNPAUSED, ...details });
  showGeneralError();
}

/** A way to stay: the membership rests, or goes on when it rests already. */
export function PauseOffer() {
  const styles = useThemedStyles(createStyles);
  const { setDisplayModal } = useContext(AppContext);
  const pausedAt = useAppSelector(subscriptionPausedAtSelector);
  const [isUnpausing, run] = useSingleRun();

  const pause = () => {
    trackEvent('pause_subscription_selected');
    go('CancelReasons');
  };
  const unpause = () =>
    run(async () => {
      trackEvent('unpause_subscription_selected');
      try {
        const subscription = await unpauseUserSubscription();
        if (subscription.pausedAt)
          showUnpauseError({ error_message: `${NOT_UNPAUSED} - no paused at value` });
        else setDisplayModal({ modal: 'subscription-unpaused' });
      } catch (error) {
        showUnpauseError({ message: (error as Error).message });
      }
    });
  return (
    <View style={styles.box}>
      <PrimaryText type="body-bold" style={styles.text}>
        {translate('app_menu:DataRemovalScreen.Pause.body')}
      </PrimaryText>
      <ButtonPrimary isLoading={isUnpausing} onPress={pausedAt ? unpause : pause} style={styles.button}>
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
