/*
 * Runs `boughtTitle` over lines of past orders, with and without a product from the catalogue.
 */
import { boughtTitle } from './boughtProduct';
import type { CheckoutOrder, CheckoutOrderProduct, FormattedProduct } from './types';

/**
 * Its title differs from the line's own 'Old set', so the result shows which of the two was used.
 */
const today = { title: 'Originals Set' } as FormattedProduct;

test.each([
  ['a product by its present title', '200', 'fotella', today, 'Originals Set'],
  ['a product that is no longer sold by the name it had', '200', 'fotella', undefined, 'Old set'],
  ['the monthly charge as what it is', '200', 'fotella-subscription', today, 'Subscription Renewal'],
  ['another product of that order by its title', '250', 'fotella-subscription', today, 'Originals Set'],
  ['the gift of a partner as a gift', '901', 'fotella', undefined, 'Your gift set'],
])('a past order calls %s', (_, sku, source, product, title) => {
  // The order needs just its source. The line has equal `sku` and `key`, because the gift is told
  // by the one and the renewal by the other.
  const order = { userAgent: { source } } as CheckoutOrder;
  const line = { sku, key: sku, name: 'Old set' } as CheckoutOrderProduct;
  expect(boughtTitle(order, line, product)).toBe(title);
});
