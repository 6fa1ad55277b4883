import type { CheckoutOrder } from '../shop/types';
import type { CheckoutLineItem, HeldOrder } from './types';

/** The extra pages of a photo book, by the book's SKU. */
const extraPages: Record<string, string> = { 603: '613', 604: '614', 605: '615' };

function lineItemsOf({ products }: CheckoutOrder): CheckoutLineItem[] {
  const totalOf = (sku?: string) => products.find((product) => product.sku === sku)?.total ?? 0;
  return products
    .filter(({ sku }) => !Object.values(extraPages).includes(sku))
    .map(({ sku, name, type, units, total }) => ({
      sku,
      name,
      type,
      units,
      total: total + totalOf(extraPages[sku]),
    }));
}

export const withLineItems = (order: CheckoutOrder): HeldOrder => ({
  ...order,
  lineItems: lineItemsOf(order),
});

export const unitsIn = (order?: HeldOrder): number =>
  order?.lineItems.reduce((sum, { units }) => sum + units, 0) ?? 0;
