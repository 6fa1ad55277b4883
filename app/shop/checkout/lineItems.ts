import { copiesOf } from '../shop/copiesOf';
import { EXTRA_PAGES } from '../shop/skuGroups';
import type { CheckoutOrder } from '../shop/types';
import type { CheckoutLineItem, HeldOrder } from './types';

function lineItemsOf({ products }: CheckoutOrder): CheckoutLineItem[] {
  const totalOf = (sku?: string) => products.find((product) => product.sku === sku)?.total ?? 0;
  return products
    .filter(({ sku }) => !Object.values(EXTRA_PAGES).includes(sku))
    .map(({ sku, name, type, units, total }) => ({
      sku,
      name,
      type,
      units,
      total: total + totalOf(EXTRA_PAGES[sku]),
    }));
}

export const withLineItems = (order: CheckoutOrder): HeldOrder => ({
  ...order,
  lineItems: lineItemsOf(order),
});

export const unitsIn = (order?: HeldOrder): number =>
  order?.lineItems.reduce((sum, { units }) => sum + units, 0) ?? 0;

/** Whether there is anything to pay for: a line may stand at 0. */
export const isFilled = ({ products, metadata }: CheckoutOrder): boolean =>
  products.some((line) => line.units > 0 || copiesOf(line, metadata) > 0);
