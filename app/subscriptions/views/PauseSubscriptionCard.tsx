import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { SingleChoice } from '@/components/SingleChoice';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { dialogs } from '@/platform/dialogs';
import { pauseMembership } from '../subscription/changes';
import { subscriptionPrepaidUntilSelector } from '../subscription/slice';
import type { PauseDuration, PauseRequest } from '../subscription/types';

const durations: PauseDuration[] = [30, 60, 90];

type Reason = Pick<PauseRequest, 'reason' | 'comment'>;

/** Asks before it pauses, and tells the member when that fails. */
function usePause(reason: Reason, onSuccess: (duration: PauseDuration) => void) {
  const dispatch = useAppDispatch();
  const [isPausing, run] = useSingleRun();

  const pause = (pauseDuration: PauseDuration) =>
    run(async () => {
      trackEvent('pause_membership_selected', { duration: `${pauseDuration}` });
      try {
        await dispatch(pauseMembership({ ...reason, pauseDuration }));
      } catch (error) {
        trackEvent('user_error', {
          screen: 'PauseSubscriptionCard',
          error_message: 'could not pause subscription',
          message: (error as Error).message,
        });
        tellFailure(error, translate('app_alerts:Subscription.Pause.Error.title'));
        return;
      }
      onSuccess(pauseDuration);
    });
  const ask = (pauseDuration: PauseDuration) =>
    dialogs.alert(
      translate('app_alerts:Subscription.Pause.title'),
      translate('app_alerts:Subscription.Pause.message', { pauseDuration }),
      [
        { text: translate('app_alerts:Common.cancel.button'), style: 'cancel' },
        {
          text: translate('app_alerts:Subscription.Pause.confirm.button'),
          onPress: () => pause(pauseDuration),
        },
      ],
    );
  return { isPausing, ask };
}

interface PauseSubscriptionCardProps {
  withReason: PauseRequest['reason'];
  withComment?: string;
  onPauseSuccess: (duration: PauseDuration) => void;
  /** While the membership is changed in another way. */
  inactive?: boolean;
  onRunning?: (isRunning: boolean) => void;
}

/** Offers to let the membership rest. Months that were paid ahead cannot. */
export function PauseSubscriptionCard({
  withReason,
  withComment,
  onPauseSuccess,
  inactive = false,
  onRunning,
}: PauseSubscriptionCardProps) {
  const styles = useThemedStyles(createStyles);
  const prepaidUntil = useAppSelector(subscriptionPrepaidUntilSelector);
  const [duration, setDuration] = useState<PauseDuration>();
  const { isPausing, ask } = usePause({ reason: withReason, comment: withComment }, onPauseSuccess);
  useEffect(() => onRunning?.(isPausing), [isPausing, onRunning]);
  if (prepaidUntil) return null;

  const choose = (chosen: PauseDuration) => {
    trackEvent('pause_duration_selected', { pauseDuration: `${chosen}` });
    setDuration(chosen);
  };
  return (
    <View style={styles.offer}>
      <PrimaryText type="body-bold">
        {translate('app_manageSubscription:PauseSubscription.title')}
      </PrimaryText>
      <View style={styles.card}>
        <PrimaryText type="header-2" role="heading" style={styles.centred}>
          {translate('app_manageSubscription:PauseCard.title')}
        </PrimaryText>
        <PrimaryText style={styles.centred}>
          {translate('app_manageSubscription:PauseCard.description')}
        </PrimaryText>
        <SingleChoice
          label={translate('app_manageSubscription:PauseCard.title')}
          choices={durations.map((value) => ({
            value,
            label: translate(`app_manageSubscription:PauseCard.duration.${value}_days`),
          }))}
          value={duration}
          onChange={choose}
        />
        <ButtonPrimary
          inactive={inactive}
          isLoading={isPausing}
          onPress={duration && (() => ask(duration))}
          style={styles.button}
        >
          {translate('app_manageSubscription:PauseCard.pause.button')}
        </ButtonPrimary>
      </View>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    offer: { width: '100%', gap: 12 },
    card: {
      gap: 16,
      padding: 16,
      borderWidth: 1,
      borderRadius: 16,
      borderColor: table['border-color'],
      backgroundColor: table['background-photoset'],
    },
    centred: { textAlign: 'center' },
    button: { width: '100%' },
  });
