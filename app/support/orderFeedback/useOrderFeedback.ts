import { useEffect, useState } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { swallowed } from '@/core/backend/swallowed';
import { useAppDispatch } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { useSingleRun } from '@/core/useSingleRun';
import { clearNotification, markNotificationAsRead } from '@/navigation/notifications/operations';
import type { FeedbackDetails, RatingRequest } from './types';
import { useReview } from './useReview';

export const topic = 'order-feedback';
const shown = { topic, displayType: 'modal' };

/** What the member says of an order, and what becomes of it. */
export function useOrderFeedback({ orderId, notificationId }: RatingRequest, close: () => void) {
  const dispatch = useAppDispatch();
  const [rating, setRating] = useState(0);
  const [details, setDetails] = useState<FeedbackDetails>({ reason: [], comment: '' });
  const [isSubmitted, setSubmitted] = useState(false);
  const [isSending, run] = useSingleRun();
  const openReview = useReview(shown, { orderId });

  // Asked once, whatever the member answers.
  useEffect(() => {
    dispatch(markNotificationAsRead(notificationId));
  }, [notificationId, dispatch]);

  const finish = () => {
    dispatch(clearNotification(notificationId));
    close();
  };

  return {
    rating,
    details,
    setDetails,
    isSubmitted,
    isSending,

    rate(value: number) {
      trackEvent('order_feedback_rating_selected', { ...shown, orderId, value });
      setRating(value);
      swallowed(fotellaAPIRequest.submitOrderFeedback({ orderId, rating: value }));
    },

    submit: () =>
      run(async () => {
        trackEvent('order_feedback_submit_pressed', { ...shown, orderId });
        await fotellaAPIRequest
          .submitOrderFeedback({ orderId, rating, ...details })
          .then(() => setSubmitted(true), tellFailure);
      }),

    async review() {
      if (await openReview()) finish();
    },

    skipReview() {
      trackEvent('leave_review_no_selected', { ...shown, orderId });
      // The first rating may have been lost on its way.
      swallowed(fotellaAPIRequest.submitOrderFeedback({ orderId, rating, ...details }));
      finish();
    },
  };
}
