import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { systemLinks } from '@/platform/systemLinks';
import { deleteLocalPicture } from './localOrders/slice';

/** Takes a photo out of an order here, and out of the slots that it fills. */
export const removeLocalPicture = (uri: string, orderId: string) =>
  store.dispatch(deleteLocalPicture(orderId, uri));

/** Opens the order's page on the website. */
export const openPictureOrder = ({ pictureOrderId }: { pictureOrderId: string }) =>
  systemLinks.open(translate('app_common:order_url', { orderId: pictureOrderId }));
