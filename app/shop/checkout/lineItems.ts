import { bookSizes, isExtraPage } from '@/photoBooks/model/bookSizes';
import type { CheckoutOrder } from '../shop/types';
import type { CheckoutLineItem, HeldOrder } from './types';

/** The extra pages of a photo book are a part of its price. */
function lineItemsOf({ products }: CheckoutOrder): CheckoutLineItem[] {
  const totalOf = (sku?: string) => products.find((product) => product.sku === sku)?.total ?? 0;
  return products
    .filter(({ sku }) => !isExtraPage(sku))
    .map(({ sku, name, type, units, total }) => ({
      sku,
      name,
      type,
      units,
      total: total + totalOf(bookSizes[sku]?.extraPageSku),
    }));
}

export const withLineItems = (order: CheckoutOrder): HeldOrder => ({
  ...order,
  lineItems: lineItemsOf(order),
});

export const unitsIn = (order?: HeldOrder): number =>
  order?.lineItems.reduce((sum, { units }) => sum + units, 0) ?? 0;
