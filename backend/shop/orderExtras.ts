import type { CheckoutOrderMetadata, ReprintMetadata } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { findPictureOrder } from '../pictureOrders';
import { isId, refuse } from '../requests';

const isReprint = (value: unknown): value is ReprintMetadata => {
  const { printId, sku, addresses }: Partial<ReprintMetadata> = Object(value);
  return isId(printId) && isId(sku) && Array.isArray(addresses) && addresses.every(isId);
};

/** What the app says about the products of an order decides about prices and parcels: nothing of it is believed. */
export function checkExtras(context: Context, uid: string, extras: CheckoutOrderMetadata): void {
  const { reprint = [], ...words }: CheckoutOrderMetadata = Object(extras);
  const isKnown = Array.isArray(reprint) && reprint.every(isReprint);
  if (!isKnown || Object.values(words).some((word) => typeof word !== 'string'))
    refuse(400, 'This is no order.');
  for (const { printId } of reprint) {
    if (findPictureOrder(context, uid, printId).status === 'rejected')
      refuse(409, 'This order was withdrawn.');
  }
}
