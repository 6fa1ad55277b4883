import { DraftState } from '@/core/enumerations';
import { store } from '@/core/store';
import { selectLocalPictureOrder } from '@/pictureOrders/localOrders/slice';
import type { OrderInWork } from '@/pictureOrders/OrderContext';
import {
  displayPhotoSetSelection,
  navigateToPictureOrder,
  navigateToPictureOrderPreview,
} from '@/pictureOrders/openPictureOrder';
import { getPictureOrderFromFirebase } from '@/pictureOrders/pictureorders/operations';
import { go } from '../go';
import { chosenPhotos } from './chosenPhotos';
import type { DraftItem } from './types';

/** Leads to what the draft stands for. Fails when that has to be read first and cannot be. */
export async function openDraftItem(
  { type, editorId, draftId, state, subscriptionId }: DraftItem,
  setOrder?: (order?: OrderInWork) => void,
): Promise<void> {
  if (type === 'album') {
    go('PhotoBooks', { photoBookId: editorId });
    return;
  }
  if (state === DraftState.ARCHIVED) {
    navigateToPictureOrderPreview({ pictureOrderId: editorId, draftItemId: draftId });
    return;
  }
  const localOrder = () => selectLocalPictureOrder(store.getState(), editorId);
  if (!localOrder()) await store.dispatch(getPictureOrderFromFirebase(editorId));
  const order = localOrder();
  const isFresh = order && chosenPhotos(order).length === 0;
  const open = isFresh && subscriptionId ? displayPhotoSetSelection : navigateToPictureOrder;
  open({ pictureOrderId: editorId, setOrder });
}
