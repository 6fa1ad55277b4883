import { yearlySavings } from './yearlySavings';

test.each([
  [984, 110, '25.45%', '€ 0,82'],
  [1320, 110, '0%', '€ 1,10'],
  [995, 110, '24.62%', '€ 0,82'],
])('a year for %i cents, or %i cents a month', (price, priceMonthly, percentSavings, annualPrice) => {
  const plan = { price, priceMonthly, prepaidMonths: 12, currency: 'EUR', countryCode: 'NL' };
  expect(yearlySavings(plan)).toEqual({ percentSavings, annualPrice, originalPrice: '€ 1,10' });
});
