import { percentDifference } from './percentDifference';
import { formatPrice } from './priceTexts';

test.each([
  [1250, 'EUR', 'NL', '€ 12,50'],
  [1250, 'EUR', 'BE', '€ 12,50'],
  [1250, 'EUR', 'FR', '12,50 €'],
  [1250, 'EUR', 'GB', '£12.50'],
  [1250, 'GBP', 'NL', '£ 12,50'],
  [1250, '', 'NL', '€ 12,50'],
  [100000, 'EUR', 'DE', '€ 1000,00'],
  [5, undefined, undefined, '€ 0,05'],
  [0, 'EUR', 'FR', '0,00 €'],
  [-50, 'EUR', 'NL', '€ -0,50'],
  [-150, 'GBP', 'GB', '£-1.50'],
])('%i in %p for %p', (amount, currency, country, text) => {
  expect(formatPrice(amount, currency, country)).toBe(text);
});

test('what the lower of two prices saves is a share of the dearer one, whichever comes first', () => {
  expect([percentDifference(90, 110), percentDifference(110, 82, 0)]).toEqual([18.18, 25]);
});
