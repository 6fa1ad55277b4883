// The app's helpers under the names by which they are known, for those who look them up. The app itself imports
// the modules: this index loads nearly everything.

export * as theme from '@/components/theme/theme';
export * as fileUtils from '@/media/files/fileUtils';
export * as imageUtils from '@/media/files/imageUtils';
export * as cameraRollUtils from '@/media/photoSelector/cameraRoll';
export * as dimensions from '@/media/printFormats/dimensions';
export * as sharedPhotosUtils from '@/media/sharedImages/sharedFiles';
export * as draftsUtils from '@/navigation/drafts/draftLists';
export * as orderUtils from '@/pictureOrders/fulfilment';
export * as pictureOrderUtils from '@/pictureOrders/pictureOrderUtils';
export * as shopUtils from '@/shop/shop/albumProducts';
export { appstoreUtils } from '@/support/appSettings/storePage';
export { reamaze } from '@/support/supportDesk';
export * as customerIOUtils from '../analytics/messaging';
export * as sentryHandler from '../analytics/monitoring';
export { analyticsTracker } from '../analytics/tracker';
export { cloudfunctions } from '../backend/cloudfunctions';
export { environment } from '../device/environment';
export { useAppState as appState } from '../device/useAppState';
export { errorHandler } from '../errorHandler';
export * as currencyUtils from '../prices/priceTexts';
export { i18n } from '../texts/i18n';
export { config } from './config';
export * as crypto from './crypto';
export * as dateUtils from './dateUtils';
export * as firebaseUtils from './firebaseUtils';
export * as urlutils from './urlutils';
export * as userUtils from './userUtils';
export * as utilHelpers from './utilHelpers';
