import type { CheckoutOrder, CheckoutOrderProduct } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { startMembership } from '../memberships';
import { openPictureOrder } from '../pictureOrders';
import { findOrder } from './orders';
import { addParcel } from './parcels';

function send(context: Context, order: CheckoutOrder, { sku, type, units }: CheckoutOrderProduct): void {
  const { addressId, metadata } = order;
  addParcel(context, order.userId, {
    id: `${order.id}-${sku}`,
    orderId: String(order.id),
    type,
    status: 'inProduction',
    packageId: sku,
    units,
    ...(addressId && { address: { addressId } }),
    message: metadata?.message,
    metadata: {
      printId: metadata?.reprint?.[0]?.printId,
      ...(metadata?.storyId && { story: { id: metadata.storyId } }),
    },
  });
}

/** The pages of a book come with the book, and a new contract is no thing. */
const NOT_SENT = ['album-pages', 'contract'];

/** What a paid order brings about: a membership, photo sets to fill, parcels. */
export function fulfilOrder(context: Context, uid: string, id: string): void {
  const order = findOrder(context, uid, id);
  if (!order) return;
  for (const line of order.products) {
    const { sku, type, units } = line;
    if (type === 'subscription') startMembership(context, order, sku);
    else if (type === 'pictures' && units > 0) openSets(context, order, line);
    else if (!NOT_SENT.includes(type)) send(context, order, line);
  }
}

function openSets(
  context: Context,
  { userId, id }: CheckoutOrder,
  { sku, units }: CheckoutOrderProduct,
): void {
  for (let copy = 1; copy <= units; copy += 1) {
    openPictureOrder(context, userId, { orderId: `${id}-${sku}-${copy}`, sku, source: 'fotella-shop' });
  }
}
