import { yearlySavings } from './yearlySavings';

test.each([
  [984, 110, '25.45%', '€\u00a00,82'],
  [1320, 110, '0%', '€\u00a01,10'],
  [995, 110, '24.62%', '€\u00a00,82'],
])('a year for %i cents, or %i cents a month', (price, priceMonthly, percentSavings, annualPrice) => {
  const plan = { price, priceMonthly, prepaidMonths: 12, currency: 'EUR', countryCode: 'NL' };
  expect(yearlySavings(plan)).toEqual({ percentSavings, annualPrice, originalPrice: '€\u00a01,10' });
});
