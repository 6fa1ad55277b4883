import type { FormattedProduct } from '../shop/types';
import { givenPlan, plansFor } from './plans';
import { purposeOf } from './purpose';

const product = (key: string, type: string, price = 0) => ({ key, type, price }) as FormattedProduct;
const plans = [product('2', 'subscription', 895), product('5', 'subscription', 2595)];
const year = product('7', 'subscription', 8900);
const prints = product('200', 'pictures', 895);
const book = product('603', 'album');
const pages = product('613', 'album-pages');

test('plans stand in the order that the makers name, and the others behind them', () => {
  const offered = plansFor([prints, ...plans, year], ['9', '7', '2']);
  expect(offered.map(({ key }) => key)).toEqual(['7', '2', '5']);
});

test.each([
  ['the plan that costs what the code is worth', { discount: 2595, discountType: 'fixed' }, '5'],
  ['none that costs more', { discount: 500, discountType: 'fixed' }, undefined],
  ['none for a share of the price', { discount: 100, discountType: 'percent' }, undefined],
] as const)('given is %s', (_, worth, key) => {
  const products = [prints, ...plans].filter(({ price }) => price >= worth.discount);
  expect(givenPlan({ ...worth, products })?.key).toBe(key);
});

test.each([
  [[book, book, pages], 'photoBook'],
  [[book, ...plans], 'plan'],
  [[pages], 'shop'],
  [[prints], 'shop'],
])('%j is for the %s', (products, purpose) => {
  expect(purposeOf(products)).toBe(purpose);
});
