import type { FulfillmentOrder } from '@/shop/shop/types';
import type { SupportOrder } from '@/support/orderIssues/types';

/** Something that was sent, as the help with an order takes it. */
export const toSupportOrder = ({
  id,
  type,
  status,
  packageId,
  address,
  message,
  metadata,
  link,
}: FulfillmentOrder): SupportOrder => ({
  orderId: id,
  fulfillmentOrderId: id,
  type,
  status,
  packageId,
  addressId: address?.addressId,
  metadata: { message, printId: metadata?.printId, storyBookId: metadata?.story?.id, link },
});
