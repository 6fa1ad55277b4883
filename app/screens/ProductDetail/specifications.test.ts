/*
 * Holds the specification lists against the real catalogue and the real texts, so that a product
 * added without words fails here, and checks how long gift cards last.
 */
import { i18n } from '@/core/texts/i18n';
import type { FormattedProduct } from '@/shop/shop/types';
import catalogue from '../../../backend/shop/products.json';
import { specificationsOf } from './specifications';

const products = Object.entries(catalogue.products).map(
  ([key, { type }]) => ({ key, type }) as FormattedProduct,
);

test('there are words for all that is said of the products', () => {
  const missing = products
    .flatMap(specificationsOf)
    .flatMap(({ text }) => [`${text}.title`, `${text}.description`])
    .filter((path) => !i18n.exists(`shop:ProductDetail.specification.${path}`));
  // Comparing with an empty list makes a failure print the missing paths.
  expect(missing).toEqual([]);
});

test.each([
  ['103', 12],
  ['114', 6],
  ['105', 3],
])('gift card %s lasts %i months', (key, months) => {
  // The duration is read from the last entry, so the order of the coupon list matters here.
  const specifications = specificationsOf({ key, type: 'coupon' } as FormattedProduct);
  expect(specifications.at(-1)?.frequency).toBe(months);
});
