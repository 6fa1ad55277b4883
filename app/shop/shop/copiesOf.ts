import type { CheckoutOrderMetadata, CheckoutOrderProduct } from './types';

/** Prints for others have no units: there are as many as there are addresses. Undefined for any other line. */
export const copiesOf = (
  { sku, units }: Pick<CheckoutOrderProduct, 'sku' | 'units'>,
  metadata?: CheckoutOrderMetadata,
) => (units === 0 ? metadata?.reprint?.find((reprint) => reprint.sku === sku)?.addresses.length : undefined);
