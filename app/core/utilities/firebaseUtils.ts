export {
  convertPictureOrder,
  convertPictureOrderCollectionsToArray,
} from '@/pictureOrders/pictureorders/convertPictureOrder';
export { getAppSettings } from '@/support/appSettings/operations';
export { notificationsData } from '../backend/cloudData';
