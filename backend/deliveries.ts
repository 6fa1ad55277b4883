import type { Context } from './context';
import { changeDraft } from './pictureOrders';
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

/** The member is asked how the prints are; a question about earlier ones has had its time. */
export function deliverParcel(context: Context, uid: string, id: string): void {
  const { documents } = context;
  move(context, uid, id, 'delivered');
  if (findParcel(context, uid, id)?.type !== 'pictures') return;
  const topic = 'order-feedback';
  for (const earlier of documents.find({ collection: 'notifications', where: ['userId', '==', uid] })) {
    if (earlier.data.topic === topic) documents.delete(`notifications/${earlier.id}`);
  }
  const question = { userId: uid, topic, status: 'pending', createdAt: context.now(), orderId: id };
  documents.set(`notifications/${id}-${uid}`, question);
}
