// What screens do with a picture order, under the names by which it is known.

export { groupSlots, sortPicturesIntoTemplates } from './localOrders/groupSlots';
export {
  displayPhotoSetSelection,
  navigateToPictureOrder,
  navigateToPictureOrderPreview,
} from './openPictureOrder';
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
