import { refusalText } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { until } from '@/core/until';
import { deletePictureOrderFiles } from '@/media/files/fileUtils';
import { selectInProgress } from '@/media/uploader/slice';
import { MaybeSentError } from '@/pictureOrders/upload/orders';
import {
  preUploadPictureOrder,
  submitLocalOrderWithAddress,
  validateLocalPictureOrderWithServerPictureOrder,
} from '@/pictureOrders/upload/sendOrder';

async function attempt(orderId: string): Promise<void> {
  await until(() => selectInProgress(orderId)(store.getState()) !== true, store.subscribe);
  if (!(await validateLocalPictureOrderWithServerPictureOrder(orderId))) await preUploadPictureOrder(orderId);
  await submitLocalOrderWithAddress(orderId);
}

/** Orders that may have been taken although no answer has come. */
const inDoubt = new Set<string>();

/**
 * Sends the order off with the photos that it shows. Each step can be done again: after a failure the next call goes
 * on where this one ended. The photos' files stay until the server has taken the order.
 */
export async function sendOff(orderId: string): Promise<void> {
  try {
    await attempt(orderId);
  } catch (error) {
    if (error instanceof MaybeSentError) inDoubt.add(orderId);
    throw inDoubt.has(orderId) && !refusalText(error) ? new MaybeSentError(error) : error;
  }
  inDoubt.delete(orderId);
  // Nobody waits for it: the device's storage can be slow to answer.
  deletePictureOrderFiles(orderId);
}
