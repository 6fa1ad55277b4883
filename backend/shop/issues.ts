import { IssueReasonEnum } from '../../app/core/enumerations';
import type { FulfillmentOrder } from '../../app/shop/shop/types';
import type { IssueResolution, SupportIssue } from '../../app/support/orderIssues/types';
import type { Context } from '../context';
import { isSent, reopenPictureOrder } from '../pictureOrders';
import { idIn } from '../requests';
import { addParcel, newestParcel, replacedBy, replacementOf, saveParcel } from './parcels';

const DAY = 86_400_000;

/** In days: the post may take so long. */
const PATIENCE = 10;

const reprinted: string[] = [
  IssueReasonEnum.NEVER_RECEIVED_ORDER,
  IssueReasonEnum.POOR_PHOTO_QUALITY,
  IssueReasonEnum.DAMAGED_PHOTOS,
  IssueReasonEnum.WRONG_PHOTO_SENT,
  IssueReasonEnum.WRONG_COUPON_RECEIVED_RESEND,
];

const inProgress = (age = 0, fulfilledAt?: number): IssueResolution => ({
  resolutionStatus: 'order_in_progress',
  metadata: { daysToWait: PATIENCE - age, fulfilledAt },
});

/** The parcel that an issue is about. Photos are changed in their set, also those of a copy for somebody else. */
function parcelOf(context: Context, uid: string, { fulfillmentID = '', reason }: Partial<SupportIssue>) {
  const parcel = newestParcel(context, uid, fulfillmentID);
  const set = reason === IssueReasonEnum.WRONG_PHOTO_UPLOADED && parcel?.metadata?.printId;
  return (set && newestParcel(context, uid, set)) || parcel;
}

function resolve(
  context: Context,
  uid: string,
  parcel: FulfillmentOrder,
  { reason = 'wrong_photos', metadata }: Partial<SupportIssue>,
): IssueResolution {
  const { id, orderId, type, address, fulfilledAt } = parcel;
  if (reason === IssueReasonEnum.NEVER_RECEIVED_ORDER) {
    const age = fulfilledAt ? Math.max(0, Math.floor((context.now() - fulfilledAt) / DAY)) : 0;
    if (age < PATIENCE) return inProgress(age, fulfilledAt);
  }
  // A book could only be ordered again by paying for it again.
  if (reason === IssueReasonEnum.WRONG_PHOTO_UPLOADED && type === 'pictures') {
    reopenPictureOrder(context, uid, orderId);
    return { resolutionStatus: 'order_reopened' };
  }
  if (!reprinted.includes(reason)) return { resolutionStatus: 'customer_support' };
  // One that takes the place of another and has not left yet also serves for the next problem.
  const isComing = !fulfilledAt && replacedBy(id) !== id;
  const { status, fulfilledAt: _shipped, ...content } = parcel;
  const addressId = metadata?.addressId ?? address?.addressId;
  if (!isComing) {
    addParcel(context, uid, {
      ...content,
      id: replacementOf(id),
      ...(addressId && { address: { addressId } }),
    });
  }
  return { resolutionStatus: 'order_being_reprinted' };
}

/**
 * Decides what becomes of a problem with an order; undefined when there is no such order. Until what was sent in the
 * place of a parcel has been shipped, the same problem with it is answered with the first resolution.
 */
export function resolveIssue(
  context: Context,
  uid: string,
  issue: Partial<SupportIssue>,
): IssueResolution | undefined {
  const { fulfillmentID = '', reason } = issue;
  const parcel = parcelOf(context, uid, issue);
  if (!parcel) {
    if (!isSent(context, uid, fulfillmentID)) return undefined;
    const isAwaited = reason === IssueReasonEnum.NEVER_RECEIVED_ORDER;
    return isAwaited ? inProgress() : { resolutionStatus: 'customer_support' };
  }
  const concerned = parcel.fulfilledAt ? parcel.id : replacedBy(parcel.id);
  const addressId = issue.metadata?.addressId;
  // A corrected address still reaches what has not left.
  if (addressId && !parcel.fulfilledAt) saveParcel(context, uid, { ...parcel, address: { addressId } });
  const node = `Issues/${uid}/${concerned}-${idIn(reason)}`;
  const known = (context.tree.get(node) as { resolution: IssueResolution } | null)?.resolution;
  if (known && known.resolutionStatus !== 'order_in_progress') return known;
  const resolution = resolve(context, uid, parcel, issue);
  context.tree.set(node, { ...issue, resolution });
  return resolution;
}
