import { PAYMENT_METHOD_CHANGE, PLAN_SKUS } from '../shop/skuGroups';
import type { CheckoutOrder, CheckoutOrderMetadata, CheckoutProducts } from '../shop/types';

/** By SKU. */
export type Units = Record<string, number>;

export const unitsOf = ({ products }: CheckoutOrder): Units =>
  Object.fromEntries(products.map(({ sku, units }) => [sku, units]));

/** Whoever buys on has changed their mind about the payment method. Copies of prints have the same SKU, and no units. */
export function unitsToKeep(order: CheckoutOrder): Units {
  const { [PAYMENT_METHOD_CHANGE]: change, ...others } = unitsOf(order);
  return change ? others : unitsOf(order);
}

/** Nobody has two memberships: a plan takes the place of every other one, and is bought once. */
export function withUnits(held: Units, key: string, units: number): Units {
  if (!PLAN_SKUS.includes(key)) return { ...held, [key]: units };
  const others = Object.entries(held).filter(([sku]) => !PLAN_SKUS.includes(sku));
  return { ...Object.fromEntries(others), [key]: Math.min(units, 1) };
}

/** The line that stood for copies alone goes with them. */
export function withoutOldCopies(
  products: CheckoutProducts,
  old: CheckoutOrderMetadata = {},
  { reprint = [] }: CheckoutOrderMetadata,
): CheckoutProducts {
  const isOver = (sku: string) =>
    old.reprint?.some((copies) => copies.sku === sku) && !reprint.some((copies) => copies.sku === sku);
  const lines = Object.entries(products).filter(([sku, units]) => units > 0 || !isOver(sku));
  return lines.length > 0 ? Object.fromEntries(lines) : [];
}
