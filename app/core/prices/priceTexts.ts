import { userCountryCodeSelector } from '@/account/user/slice';
import { currentStore } from '@/core/store/current';

/**
 * The text of an amount in minor units, as it is written in a country. Not with `Intl`: its texts differ from
 * phone to phone.
 *
 * Callers that do not know the currency pass "EUR", so that the country decides unless it says pounds.
 */
export function formatPrice(amount: number, currency?: string, country?: string): string {
  const cents = Math.abs(amount) % 100;
  const units = (Math.abs(amount) - cents) / 100;
  const british = country === 'GB';
  const number = `${amount < 0 ? '-' : ''}${units}${british ? '.' : ','}${String(cents).padStart(2, '0')}`;
  const sign = british || currency === 'GBP' ? '£' : '€';

  if (british) return `${sign}${number}`;
  return country === 'FR' ? `${number}\u00a0${sign}` : `${sign}\u00a0${number}`;
}

/** As it is written in the member's country. */
export const formatPrice2 = (amount: number, currency?: string) =>
  formatPrice(amount, currency, userCountryCodeSelector(currentStore().getState()));

export const getCurrencyForCountry = () => 'EUR';
