/*
 * Pins the price and savings of each plan with worked numbers, and one plain product. The amounts
 * are chosen so that the division by months comes out even.
 */
import type { FormattedProduct } from '@/shop/shop/types';
import { variantPrice } from './variantPrice';

const product = (key: string, price: number, prepaidMonths?: number, priceMonthly?: number) =>
  ({ key, price, prepaidMonths, priceMonthly }) as FormattedProduct;

const starterSet = product('201', 250);

test.each([
  ['a plan by the month', product('2', 995), { price: 995, isPerMonth: true }],
  ['a year at once', product('7', 900, 12, 100), { price: 75, isPerMonth: true, savings: 25 }],
  ['a year that saves nothing', product('9', 1200, 12, 100), { price: 100, isPerMonth: true, savings: 0 }],
  ['three months that save nothing', product('5', 300, 3, 100), { price: 100, isPerMonth: true }],
  ['a year with the starter set', product('3', 700, 12, 50), { price: 700, savings: 18 }],
  ['anything else', product('713', 5995), { price: 5995 }],
])('%s', (_, variant, expected) => {
  expect(variantPrice(variant, { starterSet })).toEqual(expected);
});

test('the yearly plan is compared by the month when the starter set is not sold', () => {
  expect(variantPrice(product('3', 900, 12, 100))).toEqual({ price: 900, savings: 25 });
});
