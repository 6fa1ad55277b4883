import { store } from '@/core/store';
import { until } from '@/core/until';
import { deletePictureOrderFiles } from '@/media/files/fileUtils';
import { selectInProgress } from '@/media/uploader/slice';
import {
  preUploadPictureOrder,
  submitLocalOrderWithAddress,
  validateLocalPictureOrderWithServerPictureOrder,
} from '@/pictureOrders/upload/sendOrder';

/**
 * Sends the order off with the photos that it shows. Each step can be done again: after a failure the next call goes
 * on where this one ended. The photos' files stay until the server has taken the order.
 */
export async function sendOff(orderId: string): Promise<void> {
  await until(() => selectInProgress(orderId)(store.getState()) !== true, store.subscribe);
  if (!(await validateLocalPictureOrderWithServerPictureOrder(orderId))) await preUploadPictureOrder(orderId);
  await submitLocalOrderWithAddress(orderId);
  await deletePictureOrderFiles(orderId);
}
