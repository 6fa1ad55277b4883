import { useState } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { swallowed } from '@/core/backend/swallowed';
import { useAppDispatch } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { clearNotification } from '@/navigation/notifications/operations';
import { dialogs } from '@/platform/dialogs';
import type { FeedbackDetails, RatingRequest } from '@/support/orderFeedback/types';
import { useReview } from '@/support/orderFeedback/useReview';

/** "form" asks a member who is not happy for the reasons, "review" a happy one for a review. */
type Step = 'rating' | 'review' | 'form' | 'sent';

function askForRating(): void {
  trackEvent('user_error', { screen: 'OrderFeedback', error_message: 'no rating selected' });
  dialogs.alert(
    translate('app_orderFeedback:NoRatingSelected.alert.title'),
    translate('app_orderFeedback:NoRatingSelected.alert.message'),
  );
}

interface Feedback extends RatingRequest {
  /** Of the notification that asked for the rating. */
  topic: string;
  close: () => void;
  /** Makes room for the form. */
  uncover: () => Promise<void>;
}

/** Steps that only lead forward. A face counts when the member goes on. */
export function useFeedback({ orderId, notificationId, topic, close, uncover }: Feedback) {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<Step>('rating');
  const [rating, setRating] = useState(0);
  const [details, setDetails] = useState<FeedbackDetails>({ reason: [], comment: '' });
  const [isBusy, run] = useSingleRun();
  const openReview = useReview({ topic });

  const finish = () => {
    close();
    dispatch(clearNotification(notificationId));
  };
  const send = async () => {
    try {
      await fotellaAPIRequest.submitOrderFeedback({ orderId, rating, ...details });
    } catch (error) {
      tellFailure(error);
      return;
    }
    dispatch(clearNotification(notificationId));
    setStep('sent');
  };
  return {
    step,
    rating,
    details,
    setDetails,
    isSending: isBusy && step === 'form',

    rate(value: number) {
      trackEvent('order_feedback_rating_selected', { value, topic });
      setRating(value);
    },

    goOn: () =>
      run(async () => {
        if (rating > 0) swallowed(fotellaAPIRequest.submitOrderFeedback({ orderId, rating }));
        trackEvent('order_feedback_continue_selected', { topic });
        if (step === 'form') return send();
        if (rating === 0) return askForRating();
        if (rating < 4) await uncover();
        setStep(rating < 4 ? 'form' : 'review');
      }),

    async review() {
      if (await openReview()) finish();
    },

    skipReview() {
      trackEvent('leave_review_no_selected', { topic });
      finish();
    },
  };
}
