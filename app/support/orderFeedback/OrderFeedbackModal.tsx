import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { trackEvent } from '@/core/analytics/tracker';
import { GrowingContent } from '@/core/modals/GrowingContent';
import { SheetContent } from '@/core/modals/SheetContent';
import { SheetForm } from '@/core/modals/SheetForm';
import { SheetTitle } from '@/core/modals/SheetTexts';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import { OrderFeedbackPreview } from './OrderFeedbackPreview';
import { OrderFeedbackReasonsForm } from './OrderFeedbackReasonsForm';
import { OrderRatingFaces } from './OrderRatingFaces';
import { ThankYou } from './ThankYou';
import type { RatingRequest } from './types';
import { topic, useOrderFeedback } from './useOrderFeedback';
import { useOrderPhoto } from './useOrderPhoto';

function tellMissingOrder(close: () => void): void {
  trackEvent('user_error', { screen: 'OrderFeedback', error_message: 'no order found' });
  dialogs.alert(
    translate('app_orderFeedback:LoadingOrder.Error.title'),
    translate('app_orderFeedback:LoadingOrder.Error.message'),
    [{ text: translate('app_common:alert_confirm'), onPress: close }],
    { cancelable: false },
  );
}

interface OrderFeedbackModalProps {
  data: RatingRequest;
  closeHandler: () => void;
}

/** Asks how the member likes an order that has arrived. */
export const OrderFeedbackModal = (props: OrderFeedbackModalProps) => (
  <GrowingContent>
    <Step {...props} />
  </GrowingContent>
);

function Step({ data, closeHandler }: OrderFeedbackModalProps) {
  const photo = useOrderPhoto(data.orderId, () => tellMissingOrder(closeHandler));
  const feedback = useOrderFeedback(data, closeHandler);
  const { rating, isSubmitted } = feedback;

  if (rating === 0) {
    return (
      <SheetContent>
        <SheetTitle>{translate('app_modals:OrderFeedback.title.label')}</SheetTitle>
        <OrderFeedbackPreview photo={photo} />
        <OrderRatingFaces rating={rating} onChoose={feedback.rate} />
      </SheetContent>
    );
  }
  if (rating > 3) {
    return (
      <ThankYou face={rating} text={translate('app_modals:OrderFeedback.Submission.rateUs.description')}>
        <ButtonPrimary onPress={feedback.review}>
          {translate('app_orderFeedback:AppStoreRating.yes.button')}
        </ButtonPrimary>
        <ButtonPrimary styleType="light-green" onPress={feedback.skipReview}>
          {translate('app_orderFeedback:AppStoreRating.no.button')}
        </ButtonPrimary>
      </ThankYou>
    );
  }
  if (isSubmitted) {
    return (
      <ThankYou face={4} text={translate('app_modals:OrderFeedback.Submission.submitted.description')}>
        <ButtonPrimary onPress={feedback.skipReview}>
          {translate('app_modals:OrderFeedback.SubmitFeedback.button')}
        </ButtonPrimary>
      </ThankYou>
    );
  }
  return (
    <SheetForm>
      <SheetContent>
        <OrderRatingFaces rating={rating} />
        <OrderFeedbackReasonsForm topic={topic} details={feedback.details} onChange={feedback.setDetails} />
        <ButtonPrimary isLoading={feedback.isSending} onPress={feedback.submit}>
          {translate('app_modals:OrderFeedback.SubmitFeedback.button')}
        </ButtonPrimary>
      </SheetContent>
    </SheetForm>
  );
}
