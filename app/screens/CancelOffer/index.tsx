import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonSecondary } from '@/components/buttons/ButtonSecondary';
import { FormPage } from '@/components/FormPage';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { endFlow } from '@/navigation/endFlow';
import type { ScreenProps } from '@/navigation/routes/params';
import { dialogs } from '@/platform/dialogs';
import { cancelMembership } from '@/subscriptions/subscription/changes';
import { PauseSubscriptionCard } from '@/subscriptions/views/PauseSubscriptionCard';

/** Offers a pause to a member who wants to leave, before the membership is cancelled. */
export function CancelOffer({ navigation, route }: ScreenProps<'CancelOffer'>) {
  const { cancelReason, comments } = route.params;
  const dispatch = useAppDispatch();
  const [isPausing, setPausing] = useState(false);
  const [isCancelling, run] = useSingleRun();
  useEffect(() => trackScreenChange('CancelOffers'), []);

  const cancel = () =>
    run(async () => {
      trackEvent('finish_cancellation_handler', { cancelReason });
      try {
        await dispatch(cancelMembership({ reason: cancelReason, comment: comments }));
      } catch (error) {
        trackEvent('cancel_membership_error');
        tellFailure(error, translate('app_alerts:Subscription.CancelError.title'));
        return;
      }
      trackEvent('cancel_membership_success');
      endFlow(navigation, 'CancelMembershipSuccess');
    });
  const ask = () => {
    trackEvent('finish_cancellation_selected');
    dialogs.alert(
      translate('app_alerts:Subscription.Cancel.title'),
      translate('app_alerts:Subscription.Cancel.message'),
      [
        {
          text: translate('app_alerts:Subscription.Cancel.cancel.button'),
          style: 'cancel',
          onPress: () => trackEvent('finish_cancellation_cancelled'),
        },
        {
          text: translate('app_alerts:Subscription.Cancel.confirm.button'),
          style: 'destructive',
          onPress: () => {
            trackEvent('finish_cancellation_yes_selected');
            cancel();
          },
        },
      ],
    );
  };
  return (
    <FormPage>
      <View style={styles.content}>
        <PauseSubscriptionCard
          withReason={cancelReason}
          withComment={comments}
          onPauseSuccess={(pausedDuration) => endFlow(navigation, 'PauseMembership', { pausedDuration })}
          inactive={isCancelling}
          onRunning={setPausing}
        />
        <ButtonSecondary isLoading={isCancelling} onPress={isPausing ? undefined : ask}>
          {translate('app_manageSubscription:CancelOffers.finishCancellation.button')}
        </ButtonSecondary>
        <PrimaryText type="label" style={styles.centred}>
          {translate('app_manageSubscription:CancelOffers.finishCancellation.label')}
        </PrimaryText>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24 },
  centred: { textAlign: 'center' },
});
