import { useEffect, useState } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { swallowed } from '@/core/backend/swallowed';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { useSingleRun } from '@/core/useSingleRun';
import { clearNotification, markNotificationAsRead } from '@/navigation/notifications/operations';
import { systemLinks } from '@/platform/systemLinks';
import { monitoring } from '@/platform/watchers';
import { selectReviewLinkForPlatform } from '@/support/appSettings/slice';
import { openReviewPage } from '@/support/appSettings/storePage';
import type { FeedbackDetails, RatingRequest } from './types';

export const topic = 'order-feedback';

const opens = (url: string) =>
  systemLinks.open(url).then(
    () => true,
    () => {
      monitoring.capture(new Error(`Cant open URL - "${url}"`));
      return false;
    },
  );

/** What the member says of an order, and what becomes of it. */
export function useOrderFeedback({ orderId, notificationId }: RatingRequest, close: () => void) {
  const dispatch = useAppDispatch();
  const reviewPage = useAppSelector(selectReviewLinkForPlatform);
  const [rating, setRating] = useState(0);
  const [details, setDetails] = useState<FeedbackDetails>({ reason: [], comment: '' });
  const [isSubmitted, setSubmitted] = useState(false);
  const [isSending, run] = useSingleRun();
  const shown = { topic, displayType: 'modal' };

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
      trackEvent('leave_review_selected', { ...shown, orderId });
      if (reviewPage && (await opens(reviewPage))) {
        trackEvent('leave_review_with_url', { ...shown, url: reviewPage });
      } else if (await openReviewPage()) {
        trackEvent('leave_review_success', { ...shown, orderId });
      } else {
        return;
      }
      finish();
    },

    skipReview() {
      trackEvent('leave_review_no_selected', { ...shown, orderId });
      // The first rating may have been lost on its way.
      swallowed(fotellaAPIRequest.submitOrderFeedback({ orderId, rating, ...details }));
      finish();
    },
  };
}
