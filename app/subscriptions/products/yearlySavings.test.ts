import { yearlySavings } from './yearlySavings';

test.each([
  [984, 110, '29.17%', '€ 0,82'],
  [1320, 110, '0%', '€ 1,10'],
  [995, 110, '28.08%', '€ 0,83'],
])('a year for %i cents, or %i cents a month', (price, priceMonthly, percentSavings, annualPrice) => {
  const plan = { price, priceMonthly, prepaidMonths: 12, currency: 'EUR', countryCode: 'NL' };
  expect(yearlySavings(plan)).toEqual({ percentSavings, annualPrice, originalPrice: '€ 1,10' });
});
