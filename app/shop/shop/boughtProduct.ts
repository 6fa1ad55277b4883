import { translate } from '@/core/texts/translate';
import type { CheckoutOrder, CheckoutOrderProduct, FormattedProduct } from './types';

/** What a member without a subscription gets from a partner. */
const PARTNER_GIFT = '901';
const PHOTO_SET = '200';

/** The monthly charge of a membership is booked as a photo set. */
const isRenewal = ({ userAgent }: CheckoutOrder, { key }: CheckoutOrderProduct) =>
  userAgent.source === 'fotella-subscription' && key === PHOTO_SET;

/** What a line of a past order is called today; by its own name once the catalogue has lost the product. */
export function boughtTitle(
  order: CheckoutOrder,
  line: CheckoutOrderProduct,
  product?: FormattedProduct,
): string {
  if (line.sku === PARTNER_GIFT) return translate('products:901.title');
  if (!product) return line.name;
  return isRenewal(order, line)
    ? translate('shop:product.fotella_subscription_renewal.title')
    : product.title;
}
