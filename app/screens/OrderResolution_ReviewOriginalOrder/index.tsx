import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackScreenChange } from '@/core/analytics/tracker';
import { IssueReasonEnum } from '@/core/enumerations';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import type { SupportIssue } from '@/support/orderIssues/types';
import { OriginalOrder } from './OriginalOrder';

interface Answers {
  yes: SupportIssue['reason'];
  no: SupportIssue['reason'];
}

const ofPhotos: Answers = {
  yes: IssueReasonEnum.WRONG_PHOTO_UPLOADED,
  no: IssueReasonEnum.WRONG_PHOTO_SENT,
};

/** What each answer says about an order, by its type. */
const reasons: Record<string, Answers> = {
  pictures: ofPhotos,
  album: ofPhotos,
  coupon: {
    yes: IssueReasonEnum.WRONG_COUPON_RECEIVED_RESEND,
    no: IssueReasonEnum.WRONG_COUPON_RECEIVED_CONTACT_CUSTOMER,
  },
};

type Props = ScreenProps<'OrderResolution_ReviewOriginalOrder'>;

/** Whose mistake are the wrong photos? The member compares what they got with what they have sent. */
export function OrderResolution_ReviewOriginalOrder({ route }: Props) {
  const { order, supportReason, photoPath, feedback } = route.params;
  const table = useTable();
  useEffect(() => trackScreenChange('OrderResolution_ReviewOriginalOrder'), []);

  const text = (key: string) => translate(`app_smartsupport:OrderResolution_ReviewOriginalOrder.${key}`);
  const question = `reviewQuestion.${order.type}`;
  const answer = (choice: keyof Answers) =>
    go('OrderResolution_Submission', {
      supportReason: reasons[order.type]?.[choice] ?? supportReason,
      photoPath,
      feedback,
      order,
    });
  const original = (
    <>
      <PrimaryText type="header-3" role="heading" style={styles.title}>
        {text(`${order.type}.title`)}
      </PrimaryText>
      <OriginalOrder order={order} />
    </>
  );
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      {order.type === 'album' ? (
        // The pages of a book scroll by themselves.
        <View style={styles.book}>{original}</View>
      ) : (
        <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
          {original}
        </ScrollView>
      )}
      <View style={[styles.review, { backgroundColor: table['background-basic-color-3'] }]}>
        <PrimaryText type="header-2" style={styles.question}>
          {text(`${question}.label`)}
        </PrimaryText>
        <View style={styles.answers}>
          {(['yes', 'no'] as const).map((choice) => (
            <ButtonPrimary
              key={choice}
              numberOfLines={2}
              onPress={() => answer(choice)}
              style={styles.answer}
            >
              {text(`${question}.${choice}.button`)}
            </ButtonPrimary>
          ))}
        </View>
      </View>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  book: { flex: 1 },
  content: { paddingBottom: 24 },
  title: { padding: 20, textAlign: 'center' },
  review: { gap: 16, paddingTop: 16, paddingHorizontal: 20, paddingBottom: 50 },
  question: { textAlign: 'center' },
  answers: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  answer: { width: '45%' },
});
