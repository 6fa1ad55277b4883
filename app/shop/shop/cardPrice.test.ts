/*
 * Pins down what `cardPrice` returns with and without a code. A code that applies lowers the price
 * and adds the full one beside it, a subscription is priced by the month, and a photo set keeps
 * its price even with a code.
 */
import { cardPrice } from './cardPrice';
import type { FormattedProduct } from './types';

/**
 * The year comes to 5988 / 12 = 499 a month. With 1188 off it is 4800 / 12 = 400, so the code
 * comes off the whole year before the division.
 */
const book = { key: '603', type: 'album', price: 4000 };
const year = { key: '7', type: 'subscription', price: 5988, prepaidMonths: 12 };
const fixed = (discount: number) => ({ discount, discountType: 'fixed' });
/**
 * A tenth off 895 leaves 805.5, and the case above half a cent expects 805.
 */
const percent = (discount: number) => ({ discount, discountType: 'percent' });

test.each([
  ['a book', book, undefined, { isFrom: true, price: 4000 }],
  ['a book with a code', book, fixed(1000), { isFrom: true, price: 3000, fullPrice: 4000 }],
  ['a book with a share off', book, percent(25), { isFrom: true, price: 3000, fullPrice: 4000 }],
  [
    'a share that ends in half a cent',
    { ...book, price: 895 },
    percent(10),
    { isFrom: true, price: 805, fullPrice: 895 },
  ],
  ['a book that the code pays whole', book, fixed(5000), { isFrom: true, price: 0, fullPrice: 4000 }],
  ['a year, by the month', year, undefined, { isFrom: true, price: 499 }],
  ['a year with a code', year, fixed(1188), { isFrom: true, price: 400, fullPrice: 499 }],
  ['a gift card for a year', { ...year, type: 'coupon' }, undefined, { isFrom: true, price: 5988 }],
  ['a photo set', { ...book, type: 'pictures' }, fixed(1000), { isFrom: false, price: 4000 }],
])('%s', (_, product, code, expected) => {
  // The offer names the product itself, so here the code applies; the last test has an offer for
  // another product.
  const offer = code && { ...code, products: [product] };
  expect(cardPrice(product as FormattedProduct, offer as never)).toEqual(expected);
});

// `toEqual` passes over undefined fields, so `fullPrice` may be missing or undefined here.
test('a code for other products changes nothing', () => {
  const offer = { ...fixed(1000), products: [year] };
  expect(cardPrice(book as FormattedProduct, offer as never)).toEqual({ isFrom: true, price: 4000 });
});
