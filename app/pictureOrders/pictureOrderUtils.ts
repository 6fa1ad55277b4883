// What is done with picture orders, under the names by which it is known.
import { store } from '@/core/store';
import { createSelectTemplatesForOrder } from './localOrders/slice';

export { prepareFeedback } from '@/support/orderFeedback/prepareFeedback';
export { sortPicturesIntoTemplates } from './localOrders/groupSlots';
export { filterPictureOrderSections, filterPictureOrders, PictureOrderFilterStatus } from './orderLists';
export {
  displayPhotoSetSelection,
  navigateToPictureOrder,
  navigateToPictureOrderPreview,
} from './orderNavigation';
export { getImagePathForPicture, getRemoteImageAndSaveLocally, updateLocalPhotoPaths } from './photoFiles';
export { sortPictureTemplates } from './pictureorders/convertPictureOrder';
export { readPictureOrder as getPictureOrderFromFirebase } from './pictureorders/operations';
export {
  preUploadPictureOrder,
  submitLocalOrderWithAddress,
  uploadPictureForPictureOrder,
  uploadPlaceholderImagesForOrder,
  validateLocalPictureOrderWithServerPictureOrder,
} from './upload/sendOrder';

/** The slots by print format as they are now; a screen that is to follow them uses the selector. */
export const createTemplatesForOrder = (orderId: string) =>
  createSelectTemplatesForOrder(orderId)(store.getState());
