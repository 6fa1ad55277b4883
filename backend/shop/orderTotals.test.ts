import { orderTotals } from './orderTotals';

const dutch = { country: 'NL', language: 'nl' };
const gift = {
  code: 'GIFT',
  discount: 2595,
  discountType: 'fixed' as const,
  limitToPackages: [5],
  gift: true as const,
};
const half = { code: 'HALF', discount: 50, discountType: 'percent' as const };

it.each([
  ['a gift pays for its package only', { 5: 1, 2: 1 }, gift, { totalVoucher: 2594, totalToCharge: 896 }],
  [
    'a gift leaves a cent of a membership to pay',
    { 5: 1 },
    { ...gift, discount: 9999 },
    { totalToCharge: 1 },
  ],
  ['a gift pays for prints in full', { 200: 1 }, { ...gift, limitToPackages: [200] }, { totalToCharge: 0 }],
  [
    'a gift is nothing to an order without its package',
    { 2: 1 },
    gift,
    { totalVoucher: 0, totalToCharge: 895 },
  ],
  ['no code makes gift cards cheaper', { 105: 1 }, half, { totalDiscount: 0, totalToCharge: 2595 }],
  ['two things travel in one parcel', { 720: 1, 202: 2 }, half, { totalShipping: 795, totalToCharge: 3787 }],
])('%s', (_rule, units, coupon, totals) => {
  expect(orderTotals({ units }, dutch, coupon)).toMatchObject(totals);
});

it('charges a set that is printed again for each further address', () => {
  const reprint = [{ printId: 'set', addresses: ['mother', 'brother'], sku: '200' }];
  const { products, totalToCharge } = orderTotals({ units: { 200: 0 }, metadata: { reprint } }, dutch);
  expect(products).toMatchObject([{ units: 0, total: 2590 }]);
  expect(totalToCharge).toBe(2590);
});

it.each([
  ['2', -1],
  ['2', 0.5],
  ['999', 1],
])('sells no product %s %d times', (sku, units) => {
  expect(() => orderTotals({ units: { [sku]: units } }, dutch)).toThrow(/^This/);
});
