import { percentDifference } from './percentDifference';
import { formatPrice } from './priceTexts';

test.each([
  [1250, 'EUR', 'NL', '€\u00a012,50'],
  [1250, 'EUR', 'BE', '€\u00a012,50'],
  [1250, 'EUR', 'FR', '12,50\u00a0€'],
  [1250, 'EUR', 'GB', '£12.50'],
  [1250, 'GBP', 'NL', '£\u00a012,50'],
  [1250, '', 'NL', '€\u00a012,50'],
  [100000, 'EUR', 'DE', '€\u00a01000,00'],
  [5, undefined, undefined, '€\u00a00,05'],
  [0, 'EUR', 'FR', '0,00\u00a0€'],
  [-50, 'EUR', 'NL', '€\u00a0-0,50'],
  [-150, 'GBP', 'GB', '£-1.50'],
])('%i in %p for %p', (amount, currency, country, text) => {
  expect(formatPrice(amount, currency, country)).toBe(text);
});

test('what the lower of two prices saves is a share of the dearer one, whichever comes first', () => {
  expect([percentDifference(90, 110), percentDifference(110, 82, 0)]).toEqual([18.18, 25]);
});
