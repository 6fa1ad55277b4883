import { trackEvent } from '@/core/analytics/tracker';
import { useAppSelector } from '@/core/store/hooks';
import { systemLinks } from '@/platform/systemLinks';
import { monitoring } from '@/platform/watchers';
import { selectReviewLinkForPlatform } from '@/support/appSettings/slice';
import { openReviewPage } from '@/support/appSettings/storePage';

const opens = (url: string) =>
  systemLinks.open(url).then(
    () => true,
    () => {
      monitoring.capture(new Error(`Cant open URL - "${url}"`));
      return false;
    },
  );

/** Where the question was asked, for the events. */
interface Place {
  topic: string;
  displayType?: string;
}

/** Leads to a review in the store. Resolves with whether it opened; the member is told when it did not. */
export function useReview(place: Place, order?: { orderId: string }): () => Promise<boolean> {
  const reviewPage = useAppSelector(selectReviewLinkForPlatform);
  return async () => {
    trackEvent('leave_review_selected', { ...place, ...order });
    if (reviewPage && (await opens(reviewPage))) {
      trackEvent('leave_review_with_url', { ...place, url: reviewPage });
      return true;
    }
    const hasOpened = await openReviewPage();
    if (hasOpened) trackEvent('leave_review_success', { ...place, ...order });
    return hasOpened;
  };
}
