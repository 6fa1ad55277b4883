import type { FulfillmentOrder } from '../app/shop/shop/types';
import type { Context } from './context';
import { changeDraft } from './drafts';
import { findParcel, saveParcel } from './shop/parcels';

const DAY = 86_400_000;

/** The parcel and, when it holds a picture order, the draft of that order come a step further. */
function move(context: Context, uid: string, id: string, status: 'handedToShipping' | 'delivered'): void {
  const parcel = findParcel(context, uid, id);
  if (!parcel) return;
  saveParcel(context, uid, { ...parcel, status });
  changeDraft(context, uid, id, { status });
}

export function shipParcel(context: Context, uid: string, id: string): void {
  move(context, uid, id, 'handedToShipping');
  context.later.plan('deliver parcel', uid, id, context.now() + 2 * DAY);
}

/** What members are asked about: prints, books and things. */
const RATED = ['pictures', 'album', 'product'];

const topic = 'order-feedback';

/** How did they like it? A question about an earlier order of that kind has had its time. */
function askForRating(context: Context, uid: string, { id, type }: FulfillmentOrder): void {
  const { documents } = context;
  for (const earlier of documents.find({ collection: 'notifications', where: ['userId', '==', uid] })) {
    const { topic: asked, orderId } = earlier.data;
    const isOfKind = findParcel(context, uid, String(orderId))?.type === type;
    if (asked === topic && isOfKind) documents.delete(`notifications/${earlier.id}`);
  }
  const question = { userId: uid, topic, status: 'pending', createdAt: context.now(), orderId: id };
  documents.set(`notifications/${id}-${uid}`, question);
}

export function deliverParcel(context: Context, uid: string, id: string): void {
  move(context, uid, id, 'delivered');
  const parcel = findParcel(context, uid, id);
  if (parcel && RATED.includes(parcel.type)) askForRating(context, uid, parcel);
}
