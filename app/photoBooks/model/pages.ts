import type { FormattedProduct } from '@/shop/shop/types';
import type { TemplateLayout } from '../layouts/types';
import type { PhotoBook, PhotoBookElement, PhotoBookPage } from '../photoBooks/types';
import { takesText } from './bookTexts';

/** Printed pages: two for each spread, none for the cover. */
export const getCurrentPagesForPhotoBook = (book?: Pick<PhotoBook, 'order'>): number =>
  2 * (book?.order.length ?? 0);

/** A limit of 0 is none. */
export const getMinPagesForPhotoBook = (product?: FormattedProduct): number | undefined =>
  Number(product?.metadata?.minPages) || undefined;
export const getMaxPagesForPhotoBook = (product?: FormattedProduct): number | undefined =>
  Number(product?.metadata?.maxPages) || undefined;

/** How many pages a book can still get in this size. */
export function getRemainingPagesForPhotoBook(
  product: FormattedProduct | undefined,
  book: Pick<PhotoBook, 'order'>,
): number | undefined {
  const most = getMaxPagesForPhotoBook(product);
  return most && most - getCurrentPagesForPhotoBook(book);
}

/** How many pages a book lacks for the first of these sizes that it is too thin for. */
export function calculateEmptyPages(book: PhotoBook, ...products: (FormattedProduct | undefined)[]): number {
  const pages = getCurrentPagesForPhotoBook(book);
  const least = products.map(getMinPagesForPhotoBook).find((minimum = 0) => pages < minimum);
  return least ? least - pages : 0;
}

const countOf = (elements: Pick<PhotoBookElement, 'type'>[], type: PhotoBookElement['type']) =>
  elements.filter((element) => element.type === type).length;

/** What belongs to a layout goes with it. */
const isOwn = ({ editable }: Pick<PhotoBookElement, 'editable'>) => editable !== false;

/** Whether something of the page would be lost or cut on the other layout, where photos move by number and texts by name. */
export function shouldWarnForTemplateChanging(page: PhotoBookPage, layout: TemplateLayout): boolean {
  if (page.tId === layout.id) return false;
  const filled = page.e.filter((element) => element.content && isOwn(element));
  const places = layout.elements.filter(isOwn);
  const hasPlace = ({ id, content }: PhotoBookElement) =>
    places.some((place) => place.type === 'text' && place.id === id && takesText(place, content));
  return (
    countOf(filled, 'image') > countOf(places, 'image') ||
    filled.some((element) => element.type === 'text' && !hasPlace(element))
  );
}
