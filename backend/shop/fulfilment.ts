import { ClassicYearlyWithScrapbookPackageId } from '../../app/shop/shop/skuGroups';
import type { CheckoutOrder, CheckoutOrderProduct } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { startMembership } from '../memberships/changes';
import { isPlan } from '../memberships/plans';
import { openPictureOrder } from '../pictureOrders';
import { sendGiftCards } from './giftCards';
import { findOrder } from './orders';
import { isWanted } from './orderTotals';
import { addParcel } from './parcels';

/** The pages of a book come with the book, and a plan or a new contract is no thing. */
const NOT_SENT = ['album-pages', 'contract', 'subscription'];

function openSets(
  context: Context,
  { userId, id }: CheckoutOrder,
  { sku, units }: CheckoutOrderProduct,
): void {
  for (let copy = 1; copy <= units; copy += 1) {
    openPictureOrder(context, userId, { orderId: `${id}-${sku}-${copy}`, sku, source: 'fotella-shop' });
  }
}

/** A set that is printed again goes to each further address in a parcel of its own. */
function sendReprints(context: Context, { id, userId, metadata }: CheckoutOrder, sku: string): void {
  for (const { printId, addresses } of metadata?.reprint?.filter((reprint) => reprint.sku === sku) ?? []) {
    for (const addressId of addresses) {
      addParcel(context, userId, {
        id: `${id}-${printId}-${addressId}`,
        orderId: String(id),
        type: 'pictures',
        packageId: sku,
        units: 1,
        address: { addressId },
        metadata: { printId },
      });
    }
  }
}

function send(context: Context, order: CheckoutOrder, { sku, type, units }: CheckoutOrderProduct): void {
  const { id, userId, addressId, metadata } = order;
  addParcel(context, userId, {
    id: `${id}-${sku}`,
    orderId: String(id),
    type,
    packageId: sku,
    units,
    ...(addressId && { address: { addressId } }),
    metadata: { ...(metadata?.storyId && { story: { id: metadata.storyId } }) },
  });
}

function deliver(context: Context, order: CheckoutOrder, line: CheckoutOrderProduct): void {
  if (line.sku === ClassicYearlyWithScrapbookPackageId) send(context, order, line);
  if (isPlan(line.sku)) startMembership(context, order, line.sku);
  else if (line.type === 'pictures') sendReprints(context, order, line.sku);
  else if (line.type === 'coupon') sendGiftCards(context, order, line);
  else if (!NOT_SENT.includes(line.type)) send(context, order, line);
}

/**
 * What an order brings about. Photo sets can be filled as soon as it is placed; memberships and parcels wait for
 * the money.
 */
export function fulfilOrder(context: Context, uid: string, id: string): void {
  const order = findOrder(context, uid, id);
  for (const line of order?.products.filter(isWanted) ?? []) {
    if (order && line.type === 'pictures') openSets(context, order, line);
    if (order?.statusPayment === 'authorised') deliver(context, order, line);
  }
}
