import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextInput } from '@/components/TextInput/TextInput';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { SheetText } from '@/core/modals/SheetTexts';
import { translate } from '@/core/texts/translate';
import { ReasonBox } from './ReasonBox';
import type { FeedbackDetails, FeedbackReason } from './types';

export const feedbackReasons: FeedbackReason[] = [
  'not_received',
  'photo_quality',
  'wrong_photos',
  'damaged',
  'app_quality',
];

interface OrderFeedbackReasonsFormProps {
  /** Of the notification that asked for the rating. */
  topic: string;
  details: FeedbackDetails;
  onChange: (details: FeedbackDetails) => void;
}

/** Asks what was wrong with an order. */
export function OrderFeedbackReasonsForm({ topic, details, onChange }: OrderFeedbackReasonsFormProps) {
  const table = useTable();
  const { reason: ticked, comment } = details;
  const turn = (selection: FeedbackReason) => {
    const isTicked = ticked.includes(selection);
    trackEvent(`order_feedback_form_reason_${isTicked ? 'unselected' : 'selected'}`, { selection, topic });
    const reason = isTicked ? ticked.filter((one) => one !== selection) : [...ticked, selection];
    onChange({ ...details, reason });
  };
  return (
    <View style={styles.form}>
      <PrimaryText role="heading" type="bold-title" fill={table['colors-green']} style={styles.title}>
        {translate('app_orderFeedback:FeedbackForm.header')}
      </PrimaryText>
      <SheetText>{translate('app_orderFeedback:FeedbackForm.header2')}</SheetText>
      <View>
        {feedbackReasons.map((reason) => (
          <ReasonBox
            key={reason}
            label={translate(`app_screens:OrderFeedback.feedback_reason.${reason}`)}
            isTicked={ticked.includes(reason)}
            onPress={() => turn(reason)}
          />
        ))}
      </View>
      <TextInput
        multiline
        label={translate('app_orderFeedback:FeedbackForm.additionalComments.label')}
        placeholder={translate('app_orderFeedback:FeedbackForm.additionalComments.placeholder.label')}
        autoCapitalize="sentences"
        value={comment}
        onChangeText={(text) => onChange({ ...details, comment: text })}
        containerStyle={styles.field}
        style={styles.comment}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 500, alignSelf: 'center', gap: 4 },
  title: { textAlign: 'center' },
  field: { marginVertical: 0 },
  comment: { height: 68, textAlignVertical: 'top' },
});
