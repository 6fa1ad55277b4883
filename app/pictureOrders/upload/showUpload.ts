import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { go } from '@/navigation/go';
import { isEmpty } from '../localOrders/carryOver';
import { writeInTurn } from './orders';
import { compareWithServer } from './unsentSlots';

/** Brings photos to the server while a sheet shows how far they are. */
export const showUpload = ({ order, unsent }: Awaited<ReturnType<typeof compareWithServer>>) =>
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
    if (!slot.removedPictureId?.length || !isEmpty(slot)) continue;
    const emptied = { orderId, pictureOrderPictureId: id };
    await writeInTurn(orderId, id, () => fotellaAPIRequest.putPictureOrderResetPicture(emptied));
  }
  const filled = slots.filter(({ slot }) => !isEmpty(slot)).map(({ id }) => id);
  if (filled.length > 0) await showUpload({ order, unsent: filled });
}
