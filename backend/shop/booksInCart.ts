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
  const copies = cart?.metadata?.reprint?.find(({ printId }) => printId === pictureOrderId);
  if (!cart || !copies) return;
  const { reprint: _, ...metadata } = cart.metadata ?? {};
  // The line that stood for them alone goes, too.
  const others = cart.products.filter(({ sku, units }) => sku !== copies.sku || units > 0);
  const products = Object.fromEntries(others.map(({ sku, units }) => [sku, units]));
  changeOrder(context, cart, { products, metadata });
}
