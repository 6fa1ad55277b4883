import type { Context } from './context';
import { deliverParcel, shipParcel } from './deliveries';
import { carryOutEvent, thankInviter } from './memberships/changes';
import { beginMonth } from './memberships/months';
import { preparePhotoBook } from './photoBooks/conversion';
import { printPictureOrder } from './pictureOrders';
import { fulfilOrder } from './shop/fulfilment';
import { settlePayment } from './shop/payments';

type Work = (context: Context, userId: string, id: string) => void;

const works: Record<string, Work> = {
  'fulfil shop order': fulfilOrder,
  'settle payment': settlePayment,
  'prepare photo book': preparePhotoBook,
  'print picture order': printPictureOrder,
  'ship parcel': shipParcel,
  'deliver parcel': deliverParcel,
  'open monthly set': beginMonth,
  'carry out event': carryOutEvent,
  'thank inviter': thankInviter,
};

/** What happens by itself as time passes. Work that is done late is done as of the day on which it was due. */
export function schedule(context: Context): void {
  for (const [kind, work] of Object.entries(works)) {
    context.later.on(kind, ({ userId, id, at }) => work({ ...context, now: () => at }, userId, id));
  }
}
