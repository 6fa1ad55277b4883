import { discountedPrice } from './discountedPrice';
import type { FormattedProduct } from './types';

const book = { key: '604', price: 1495 } as FormattedProduct;
const plan = { key: '2', price: 895 } as FormattedProduct;

test.each([
  ['never makes a product cheaper than free', book, 2500, 'fixed', { price: 0, fullPrice: 1495 }],
  ['takes a share off', book, 25, 'percent', { price: 1121, fullPrice: 1495 }],
  ['takes as many cents off as the shop does', plan, 10, 'percent', { price: 805, fullPrice: 895 }],
  ['that is worth nothing changes nothing', plan, 0, 'fixed', { price: 895 }],
] as const)('a code %s', (_, product, discount, discountType, expected) => {
  expect(discountedPrice(product, { products: [product], discount, discountType })).toEqual(expected);
});

test('a code for other products changes nothing', () => {
  expect(discountedPrice(plan, { products: [book], discount: 100, discountType: 'fixed' })).toEqual({
    price: 895,
  });
});
