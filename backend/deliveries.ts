import { DraftState } from '../app/core/enumerations';
import type { FulfillmentOrder } from '../app/shop/shop/types';
import type { Context } from './context';
import { changeDraft, draftsOf } from './drafts';
import { findParcel, saveParcel } from './shop/parcels';

const DAY = 86_400_000;

type Step = { status: 'handedToShipping'; fulfilledAt: number } | { status: 'delivered' };

/** The parcel comes a step further, and the draft of the picture order that it holds, unless that is open again. */
function move(context: Context, uid: string, id: string, step: Step): void {
  const parcel = findParcel(context, uid, id);
  if (!parcel) return;
  saveParcel(context, uid, { ...parcel, ...step });
  const isSent = draftsOf(context, uid)[parcel.orderId]?.state === DraftState.ARCHIVED;
  if (isSent) changeDraft(context, uid, parcel.orderId, { status: step.status });
}

export function shipParcel(context: Context, uid: string, id: string): void {
  move(context, uid, id, { status: 'handedToShipping', fulfilledAt: context.now() });
  context.later.plan('deliver parcel', uid, id, context.now() + 2 * DAY);
}

/** What members are asked about: prints, books and things. */
const RATED = ['pictures', 'album', 'product'];

const topic = 'order-feedback';

export const ratingOf = (uid: string, orderId: string) => `OrderRatings/${uid}/${orderId}`;

/** How did they like it? A question about an earlier order of that kind has had its time. */
function askForRating(context: Context, uid: string, { id, type }: FulfillmentOrder): void {
  const { documents, tree } = context;
  if (tree.get(ratingOf(uid, id))) return;
  for (const earlier of documents.find({ collection: 'notifications', where: ['userId', '==', uid] })) {
    const { topic: asked, orderId } = earlier.data;
    const isOfKind = findParcel(context, uid, String(orderId))?.type === type;
    if (asked === topic && isOfKind) documents.delete(`notifications/${earlier.id}`);
  }
  const question = { userId: uid, topic, status: 'pending', createdAt: context.now(), orderId: id };
  documents.set(`notifications/${id}-${uid}`, question);
}

export function deliverParcel(context: Context, uid: string, id: string): void {
  move(context, uid, id, { status: 'delivered' });
  const parcel = findParcel(context, uid, id);
  if (parcel && RATED.includes(parcel.type)) askForRating(context, uid, parcel);
}
