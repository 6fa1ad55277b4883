/*
 * Sends a member's rating of an order, reads it back, and reports problems with an order. A rating
 * leaves a trace for monitoring first, then needs both an order and a member, and is marked on the
 * device before it is sent.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { monitoring } from '@/platform/watchers';
import type { OrderRating } from '@/support/orderFeedback/types';
import type { IssueResolution, SupportIssue } from '@/support/orderIssues/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendUntilAnswered } from '../request';
import { FOTELLA_API_PATH } from '../services';

export async function submitOrderFeedback(feedback: OrderRating) {
  monitoring.breadcrumb({
    category: 'API - submitOrderFeedback',
    message: 'submitOrderFeedback',
    level: 'info',
    data: feedback,
  });
  const userId = getUserId();
  if (!feedback.orderId) throw new Error('Could not submit order feedback because orderId is undefined');
  if (!userId) throw new Error('Could not submit order feedback because userId is undefined');
  // Not awaited: the rating goes out even when the device cannot store the mark, and that failure
  // is only reported. The mark is set whether or not the backend takes the rating.
  keyValueStore.set(`@feedback/${feedback.orderId}`, 'true').catch(monitoring.capture);
  return sendUntilAnswered('POST', `${FOTELLA_API_PATH()}/statistics/orders`, { userId, ...feedback });
}

export const getOrderFeedback = (orderId: string) =>
  read<OrderRating | null>(FOTELLA_API_PATH() + path`/statistics/orders/${orderId}`);

/** Resolves with what is done about it. The backend takes the same problem with the same order for one. */
export const postIssue = async (issue: SupportIssue) =>
  (await sendUntilAnswered<IssueResolution>('POST', `${FOTELLA_API_PATH()}/issues`, issue)).data;
