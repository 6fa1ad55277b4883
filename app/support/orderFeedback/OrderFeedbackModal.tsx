import { useState } from 'react';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { trackEvent } from '@/core/analytics/tracker';
import { GrowingContent } from '@/core/modals/GrowingContent';
import { SheetContent } from '@/core/modals/SheetContent';
import { SheetForm } from '@/core/modals/SheetForm';
import { SheetTitle } from '@/core/modals/SheetTexts';
import { translate } from '@/core/texts/translate';
import type { FulfillmentOrder } from '@/shop/shop/types';
import type { SupportOrder } from '@/support/orderIssues/types';
import { toSupportOrder } from '../orderIssues/toSupportOrder';
import { OrderFeedbackPreview } from './OrderFeedbackPreview';
import { OrderFeedbackReasonsForm } from './OrderFeedbackReasonsForm';
import { OrderRatingFaces } from './OrderRatingFaces';
import { SupportQuestion } from './SupportQuestion';
import { ThankYou } from './ThankYou';
import { tellMissingOrder } from './tellMissingOrder';
import type { RatingRequest } from './types';
import { topic, useOrderFeedback } from './useOrderFeedback';
import { useRatedOrder } from './useRatedOrder';

interface OrderFeedbackModalProps {
  data: RatingRequest;
  closeHandler: () => void;
  /** Closes the sheet and opens the help with an order. */
  supportFlowHandler: (order: SupportOrder) => void;
}

/** Asks how the member likes an order that has arrived. */
export const OrderFeedbackModal = (props: OrderFeedbackModalProps) => (
  <GrowingContent>
    <Step {...props} />
  </GrowingContent>
);

function Step({ data, closeHandler, supportFlowHandler }: OrderFeedbackModalProps) {
  const { order, picture } = useRatedOrder(data.orderId, () =>
    tellMissingOrder({ error_message: 'no order found' }, closeHandler),
  );
  const feedback = useOrderFeedback(data, closeHandler);
  const { rating, isSubmitted } = feedback;
  // Settled with the rating: an order that comes later does not replace the form in which somebody writes.
  const [prints, setPrints] = useState<FulfillmentOrder>();

  const rate = (face: number) => {
    if (order?.type === 'pictures') setPrints(order);
    feedback.rate(face);
  };
  const getHelp = (sent: FulfillmentOrder) => {
    trackEvent('start_smart_support', { screen: 'order_feedback_modal', orderId: data.orderId });
    supportFlowHandler(toSupportOrder(sent));
  };

  if (rating === 0) {
    return (
      <SheetContent>
        <SheetTitle>{translate('app_modals:OrderFeedback.title.label')}</SheetTitle>
        <OrderFeedbackPreview picture={picture} />
        <OrderRatingFaces rating={rating} onChoose={rate} />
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
  if (prints) {
    return <SupportQuestion rating={rating} onGetHelp={() => getHelp(prints)} onLater={closeHandler} />;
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
