import { getExtraPages } from '../../app/photoBooks/model/bookSizes';
import { getCurrentPagesForPhotoBook } from '../../app/photoBooks/model/pages';
import { EXTRA_PAGES, PHOTOBOOK_SKUS } from '../../app/shop/shop/skuGroups';
import type { CheckoutOrder } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { refuse } from '../requests';
import { isWanted } from '../shop/orderTotals';
import { products } from '../shop/products';
import { pagesOf, photoBookOf } from './records';

type Units = Record<string, number>;

/** The book that is ordered, and how many pages it has. */
function orderedBook(context: Context, uid: string, storyId = '') {
  const book = photoBookOf(context, uid, storyId);
  // Only what has arrived can be printed.
  return (
    book && { ...book, pages: getCurrentPagesForPhotoBook({ order: Object.keys(pagesOf(context, book)) }) }
  );
}

/** With the pages that the book has beyond what the price of each size includes, whatever the app says of them. */
export function withExtraPages(context: Context, uid: string, units: Units, storyId?: string): Units {
  const pages = orderedBook(context, uid, storyId)?.pages ?? 0;
  const lines = Object.entries(units).filter(([sku]) => !Object.values(EXTRA_PAGES).includes(sku));
  const extra = lines.map(([sku, count]) => [EXTRA_PAGES[sku], getExtraPages(sku, pages) * count]);
  return Object.fromEntries([...lines, ...extra.filter(([, count]) => count)]);
}

const orderedSizes = (order: Pick<CheckoutOrder, 'products'>) =>
  order.products.filter((line) => PHOTOBOOK_SKUS.includes(line.sku) && isWanted(line));

/** Nobody pays for a book that cannot be printed. */
export function checkBook(context: Context, order: CheckoutOrder): void {
  const sizes = orderedSizes(order);
  if (sizes.length === 0) return;
  const book =
    orderedBook(context, order.userId, order.metadata?.storyId) ??
    refuse(409, 'We cannot find the photo book in your cart. Please order it again.');
  if (book.status === 'pending') refuse(409, 'We are still preparing this photo book.');
  for (const { sku, name: ownName } of sizes) {
    const { title: name = ownName, metadata } = products[sku] ?? {};
    const { minPages = 0, maxPages = Infinity } = metadata ?? {};
    if (book.pages < minPages)
      refuse(409, '{{name}}: your book needs {{count}} more pages.', { name, count: minPages - book.pages });
    if (book.pages > maxPages)
      refuse(409, '{{name}}: your book has {{count}} pages too many.', {
        name,
        count: book.pages - maxPages,
      });
  }
}

/** The book that an order prints. */
export const bookIn = (order: CheckoutOrder): string | undefined =>
  orderedSizes(order).length > 0 ? order.metadata?.storyId : undefined;
