import type { FormattedProduct } from '@/shop/shop/types';
import { bookPrice, sizesFor, usualSize } from './bookSizes';

const product = (key: string, price: number, metadata = {}, type = 'album') =>
  ({ key, price, metadata, type }) as FormattedProduct;

const products = Object.fromEntries(
  [
    product('603', 3495, { minPages: 24, maxPages: 100 }),
    product('604', 1495, { minPages: 18, maxPages: 60 }),
    product('605', 4995),
    product('606', 3995),
    product('613', 60, {}, 'album-pages'),
    product('614', 35, {}, 'album-pages'),
    product('720', 1995, {}, 'scrapbooking'),
  ].map((one) => [one.key, one]),
);

test.each([
  [9, '604', 1495, ['604']],
  [10, '604', 1495 + 2 * 35, ['604']],
  [12, '603', 3495, ['603', '604', '605']],
  [13, '603', 3495 + 2 * 60, ['603', '604', '605']],
  [31, '603', 3495 + 38 * 60, ['603', '605']],
])('a book of %s spreads is ordered as %s for %s cents, and fits %s', (spreads, usual, price, sizes) => {
  const book = { order: Array.from({ length: spreads }, String) };
  const size = usualSize(book, products);
  expect(size?.key).toBe(usual);
  expect(bookPrice(book, size!, products)).toBe(price);
  expect(sizesFor(book, products).map(({ key }) => key)).toEqual(sizes);
});
