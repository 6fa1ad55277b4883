import { BABY_BOOK, EXTRA_PAGES, LARGE_BOOK, POCKET_BOOK, XL_BOOK } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import type { PhotoBook } from '../photoBooks/types';
import { getCurrentPagesForPhotoBook, getMaxPagesForPhotoBook, getMinPagesForPhotoBook } from './pages';

/** What the price of a size includes, by SKU; other books have one price for every number of pages. */
const basePages: Partial<Record<string, number>> = {
  [LARGE_BOOK]: 24,
  [POCKET_BOOK]: 18,
  [XL_BOOK]: 24,
};

/** The pages that are paid beside the book. */
export const getExtraPages = (sku: string, pages: number): number =>
  Math.max(0, pages - (basePages[sku] ?? pages));

type Book = Pick<PhotoBook, 'order'>;
type Products = Record<string, FormattedProduct>;

const isThickEnough = (book: Book, product?: FormattedProduct) =>
  getCurrentPagesForPhotoBook(book) >= (getMinPagesForPhotoBook(product) ?? Infinity);

/** The sizes in which a book can be printed. The large one says for both that are bound how thick a book must be. */
export function sizesFor(book: Book, products: Products): FormattedProduct[] {
  const fits = ({ key, type }: FormattedProduct) => {
    if (type !== 'album' || key === BABY_BOOK) return false;
    if (key === LARGE_BOOK || key === XL_BOOK) return isThickEnough(book, products[LARGE_BOOK]);
    return (
      key !== POCKET_BOOK ||
      getCurrentPagesForPhotoBook(book) <= (getMaxPagesForPhotoBook(products[POCKET_BOOK]) ?? Infinity)
    );
  };
  return Object.values(products)
    .filter(fits)
    .sort((one, other) => (one.key < other.key ? -1 : 1));
}

/** What a member gets who has not chosen a size. */
export const usualSize = (book: Book, products: Products): FormattedProduct | undefined => {
  const hasMinimum = getMinPagesForPhotoBook(products[LARGE_BOOK]) !== undefined;
  return products[hasMinimum && !isThickEnough(book, products[LARGE_BOOK]) ? POCKET_BOOK : LARGE_BOOK];
};

/** In minor units, with the pages that are paid beside the book. */
export function bookPrice(book: Book, { key, price }: FormattedProduct, products: Products): number {
  const extraPages = getExtraPages(key, getCurrentPagesForPhotoBook(book));
  return price + extraPages * (products[EXTRA_PAGES[key] ?? '']?.price ?? 0);
}
