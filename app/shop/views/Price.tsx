/*
 * Writes an amount as text for the country of the member in the store, and passes other text props
 * on.
 */
import { userCountryCodeSelector } from '@/account/user/slice';
import { PrimaryText, type PrimaryTextProps } from '@/components/Text/PrimaryText';
import { formatPrice } from '@/core/prices/priceTexts';
import { useAppSelector } from '@/core/store/hooks';

interface PriceProps extends Omit<PrimaryTextProps, 'children'> {
  /** In minor units. */
  price: number;
  currency?: string;
  prefix?: string;
  suffix?: string;
}

/** An amount as it is written in the member's country. */
export function Price({ price, currency, prefix = '', suffix = '', ...textProps }: PriceProps) {
  const country = useAppSelector(userCountryCodeSelector);
  // The prefix and suffix join the amount without a space, so the caller has to include one.
  return <PrimaryText {...textProps}>{prefix + formatPrice(price, currency, country) + suffix}</PrimaryText>;
}
