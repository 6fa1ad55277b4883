import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { store } from '@/core/store';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { dialogs } from '@/platform/dialogs';
import { isEmpty, photoIn } from '../localOrders/carryOver';
import { selectLocalPictureOrder } from '../localOrders/slice';
import type { LocalOrder } from '../localOrders/types';
import { readPictureOrder } from '../pictureorders/operations';
import { SlotsNotSentError } from './sendOrder';
import { unsentSlots } from './unsentSlots';

interface Comparison {
  order: LocalOrder;
  /** The slots of the set. */
  total: number;
  /** Those that the server would print otherwise than they are shown here. */
  unsent: string[];
}

export async function compareWithServer(orderId: string): Promise<Comparison> {
  const order = selectLocalPictureOrder(store.getState(), orderId);
  const there = await readPictureOrder(orderId);
  const total = Object.keys(there.pictures ?? {}).length;
  if (!order || total === 0) throw new Error(`The picture order ${orderId} has no slots`);
  return { order, total, unsent: unsentSlots(order, there) };
}

/** Brings photos to the server while a sheet shows how far they are. */
export const showUpload = ({ order, unsent }: Pick<Comparison, 'order' | 'unsent'>) =>
  new Promise<void>((resolve, reject) =>
    go('UploadPictureOrderModal', {
      localOrder: order,
      missingTemplates: unsent,
      completedCallback: resolve,
      errorCallback: reject,
    }),
  );

/** Brings the photos that were chosen so far to the server, and takes away what was taken out here. */
export async function uploadChosenPhotos(orderId: string): Promise<void> {
  const { order, unsent } = await compareWithServer(orderId);
  const slots = unsent.map((id) => ({ id, slot: order.pictures[id] ?? { templateId: '' } }));
  for (const { id, slot } of slots) {
    if (!slot.removedPictureId || !isEmpty(slot)) continue;
    await fotellaAPIRequest.putPictureOrderResetPicture({ orderId, pictureOrderPictureId: id });
  }
  const filled = slots.filter(({ slot }) => photoIn(slot)).map(({ id }) => id);
  if (filled.length > 0) await showUpload({ order, unsent: filled });
}

/** Why photos of an order are not at the server. */
export function tellUploadFailure(error: unknown): void {
  if (!(error instanceof SlotsNotSentError)) {
    tellFailure(error);
    return;
  }
  const reason = error.emptied.length > 0 ? 'gone' : 'kept';
  dialogs.alert(
    translate('app_screens:SizeSelection.uploadFailed.title'),
    translate(`app_screens:SizeSelection.uploadFailed.${reason}`),
  );
}
