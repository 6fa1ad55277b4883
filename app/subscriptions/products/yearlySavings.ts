import { percentDifference } from '@/core/prices/percentDifference';
import { perMonth } from '@/core/prices/perMonth';
import { formatPrice } from '@/core/prices/priceTexts';
import { isEnglish } from '@/core/texts/isEnglish';
import type { FormattedProduct } from '@/shop/shop/types';

type Prices = Pick<FormattedProduct, 'price' | 'priceMonthly' | 'prepaidMonths' | 'currency' | 'countryCode'>;

/** A plan for a year beside twelve months of the monthly one, in words. */
export function yearlySavings({
  price,
  priceMonthly = 0,
  prepaidMonths = 12,
  currency,
  countryCode,
}: Prices) {
  const percent = String(percentDifference(price, 12 * priceMonthly));
  return {
    percentSavings: `${isEnglish() ? percent : percent.replace('.', ',')}%`,
    originalPrice: formatPrice(priceMonthly, currency, countryCode),
    annualPrice: formatPrice(perMonth(price, prepaidMonths), currency, countryCode),
  };
}
