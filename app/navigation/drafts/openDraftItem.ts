import { DraftState } from '@/core/enumerations';
import { store } from '@/core/store';
import { navigateToPhotoBookEditor } from '@/photoBooks/openPhotoBook';
import { selectLocalPictureOrder } from '@/pictureOrders/localOrders/slice';
import type { OrderInWork } from '@/pictureOrders/OrderContext';
import {
  displayPhotoSetSelection,
  navigateToPictureOrder,
  navigateToPictureOrderPreview,
} from '@/pictureOrders/orderNavigation';
import { getPictureOrderFromFirebase } from '@/pictureOrders/pictureorders/operations';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { chosenPhotos } from './chosenPhotos';
import type { DraftItem } from './types';

const findOrder = (orderId: string) => {
  const order = selectLocalPictureOrder(store.getState(), orderId) || undefined;
  return { order, isFilled: order !== undefined && chosenPhotos(order).length > 0 };
};

/**
 * The order as it is now. One without photos may have been filled, or sent, on another device since, and one that was
 * sent may be open again.
 */
async function findUpToDate(orderId: string) {
  const { order, isFilled } = findOrder(orderId);
  const isSent = order?.status === 'fulfilled';
  if (!isFilled || isSent) {
    await store.dispatch(getPictureOrderFromFirebase(orderId)).catch((error) => {
      if (!order || isSent || error instanceof Abandoned) throw error;
    });
  }
  return findOrder(orderId);
}

/** Leads to what the draft stands for. Fails when that has to be read first and cannot be. */
export async function openDraftItem(
  { type, editorId, draftId, state, subscriptionId }: DraftItem,
  ensureStillHere: () => void,
  setOrder?: (order?: OrderInWork) => void,
): Promise<void> {
  if (type === 'album') {
    navigateToPhotoBookEditor(editorId);
    return;
  }
  const { order, isFilled } = state === DraftState.ARCHIVED ? {} : await findUpToDate(editorId);
  ensureStillHere();
  if (state === DraftState.ARCHIVED || order?.status === 'fulfilled') {
    navigateToPictureOrderPreview({ pictureOrderId: editorId, draftItemId: draftId });
    return;
  }
  const open = order && !isFilled && subscriptionId ? displayPhotoSetSelection : navigateToPictureOrder;
  open({ pictureOrderId: editorId, setOrder });
}
