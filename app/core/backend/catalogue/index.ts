import * as addresses from './addresses';
import * as countries from './countries';
import * as coupons from './coupons';
import * as drafts from './drafts';
import * as feedback from './feedback';
import * as member from './member';
import * as messaging from './messaging';
import * as notifications from './notifications';
import * as payments from './payments';
import * as pictureOrders from './pictureOrders';
import * as products from './products';
import * as programs from './programs';
import * as sharedPhotos from './sharedPhotos';
import * as shopOrders from './shopOrders';
import * as stories from './stories';
import * as subscription from './subscription';
import * as userPictures from './userPictures';

/** The photo-book service's own calls. */
export * as photoBookService from './photoBooks';

/** Every call of the app's other services. Some share their names with the operations around them: use the object. */
export const fotellaAPIRequest = {
  ...addresses,
  ...countries,
  ...coupons,
  ...drafts,
  ...feedback,
  ...member,
  ...messaging,
  ...notifications,
  ...payments,
  ...pictureOrders,
  ...products,
  ...programs,
  ...sharedPhotos,
  ...shopOrders,
  ...stories,
  ...subscription,
  ...userPictures,
};
