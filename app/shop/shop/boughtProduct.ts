import { translate } from '@/core/texts/translate';
import { GIFT_SET, ORIGINALS_SET } from './skuGroups';
import type { CheckoutOrder, CheckoutOrderProduct, FormattedProduct } from './types';

/** The monthly charge of a membership is booked as a photo set. */
const isRenewal = ({ userAgent }: CheckoutOrder, { key }: CheckoutOrderProduct) =>
  userAgent.source === 'fotella-subscription' && key === ORIGINALS_SET;

/** What a line of a past order is called today; by its own name once the catalogue has lost the product. */
export function boughtTitle(
  order: CheckoutOrder,
  line: CheckoutOrderProduct,
  product?: FormattedProduct,
): string {
  if (line.sku === GIFT_SET) return translate(`products:${GIFT_SET}.title`);
  if (!product) return line.name;
  return isRenewal(order, line)
    ? translate('shop:product.fotella_subscription_renewal.title')
    : product.title;
}
