import { IssueReasonEnum } from '@/core/enumerations';
import type { SupportIssue } from './types';

type Reason = SupportIssue['reason'];

/** With the last part of their text keys. Whose mistake wrong photos are is found out later. */
const NEVER_RECEIVED: [Reason, string] = [IssueReasonEnum.NEVER_RECEIVED_ORDER, 'never_received_order'];
const POOR_QUALITY: [Reason, string] = [IssueReasonEnum.POOR_PHOTO_QUALITY, 'poor_order_quality'];
const WRONG_PHOTOS: [Reason, string] = ['wrong_photos', 'wrong_order'];
const DAMAGED: [Reason, string] = [IssueReasonEnum.DAMAGED_PHOTOS, 'damaged_order'];

export const reasonsOfPrints = [NEVER_RECEIVED, POOR_QUALITY, WRONG_PHOTOS, DAMAGED];
const things = [NEVER_RECEIVED, DAMAGED];

/** What can be wrong with an order, by its type. Problems with others are for people to settle. */
export const reasonsByType: Record<string, [Reason, string][]> = {
  pictures: reasonsOfPrints,
  coupon: reasonsOfPrints,
  album: [NEVER_RECEIVED, DAMAGED, POOR_QUALITY, WRONG_PHOTOS],
  subscription: things,
  product: things,
};
