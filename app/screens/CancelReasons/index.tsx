import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { FormPage } from '@/components/FormPage';
import { SingleChoice } from '@/components/SingleChoice';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextInput } from '@/components/TextInput/TextInput';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { shuffleArray } from '@/core/shuffleArray';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { CancelReason } from '@/subscriptions/subscription/types';

/** With the last part of their text keys. */
export const cancelReasons: [CancelReason, string][] = [
  ['too_expensive', 'expensive'],
  ['not_enough_photos', 'not_enough_photos'],
  ['was_gift', 'was_gift'],
  ['quality_of_service', 'quality_of_service'],
  ['technical_difficulties', 'technical_difficulties'],
  ['too_many_months', 'too_many_months'],
  ['other', 'other'],
];

/** Shuffled, so that none is chosen more often for its place. The last stays the last. */
const createChoices = () =>
  [...shuffleArray(cancelReasons.slice(0, -1)), ...cancelReasons.slice(-1)].map(([value, key]) => ({
    value,
    label: translate(`app_manageSubscription:CancelReasons.reasons.${key}`),
  }));

/** Asks a member who wants to leave for the reason. */
export function CancelReasons() {
  const [choices] = useState(createChoices);
  const [reason, setReason] = useState<CancelReason>();
  const [comment, setComment] = useState('');
  useEffect(() => trackScreenChange('CancelReasons'), []);
  useEffect(() => {
    if (reason) trackEvent('cancel_reason_selected', { reason });
  }, [reason]);

  const goOn = (cancelReason: CancelReason) => {
    trackEvent('cancel_reason_continue_button', { reason: cancelReason });
    go('CancelOffer', { cancelReason, comments: comment.trim() || undefined });
  };
  const title = translate('app_manageSubscription:CancelReasons.title');
  return (
    <FormPage news={reason}>
      <View style={styles.content}>
        <PrimaryText type="header-3" role="heading">
          {title}
        </PrimaryText>
        <SingleChoice label={title} choices={choices} value={reason} onChange={setReason} />
        {reason === 'other' && (
          <TextInput
            multiline
            label={translate('app_manageSubscription:CancelReasons.additionalComments.label')}
            placeholder={translate('app_manageSubscription:CancelReasons.additionalComments.placeholder')}
            autoCapitalize="sentences"
            value={comment}
            onChangeText={setComment}
            style={styles.comment}
          />
        )}
        {reason && (
          <ButtonPrimary onPress={() => goOn(reason)}>
            {translate('app_manageSubscription:CancelReasons.continue.button')}
          </ButtonPrimary>
        )}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  // It scrolls within itself: what is typed stays above the keyboard.
  comment: { height: 112, textAlignVertical: 'top' },
});
