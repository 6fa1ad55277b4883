import { unitsOf, withoutOldCopies } from '../../app/shop/checkout/units';
import { PHOTOBOOK_SKUS } from '../../app/shop/shop/skuGroups';
import type { Context } from '../context';
import { cartOf, changeOrder } from './orders';

const cartWith = (context: Context, uid: string, bookId: string) => {
  const cart = cartOf(context, uid);
  return cart?.metadata?.storyId === bookId ? cart : undefined;
};

/** A book that has gone is not paid. */
export function takeBookOut(context: Context, uid: string, bookId: string): void {
  const cart = cartWith(context, uid, bookId);
  if (!cart) return;
  const { storyId: _, ...metadata } = cart.metadata ?? {};
  const others = cart.products.filter(({ sku }) => !PHOTOBOOK_SKUS.includes(sku));
  const products = Object.fromEntries(others.map(({ sku, units }) => [sku, units]));
  changeOrder(context, cart, { products, metadata });
}

/** The cart shows what the book costs with the pages that it has now. */
export function priceBookAgain(context: Context, uid: string, bookId: string): void {
  const cart = cartWith(context, uid, bookId);
  if (cart) changeOrder(context, cart, {});
}

/** Nor are copies of a photo set that is not made. */
export function takeCopiesOut(context: Context, uid: string, pictureOrderId: string): void {
  const cart = cartOf(context, uid);
  const { reprint = [], ...others } = cart?.metadata ?? {};
  const left = reprint.filter(({ printId }) => printId !== pictureOrderId);
  if (!cart || left.length === reprint.length) return;
  const metadata = left.length > 0 ? { ...others, reprint: left } : others;
  const products = withoutOldCopies(unitsOf(cart), cart.metadata, metadata);
  changeOrder(context, cart, { products, metadata });
}
