import type { CheckoutOrderMetadata, CheckoutOrderProduct } from './types';

/** Prints for others have no units: there are as many as there are addresses. */
export const copiesOf = ({ sku }: Pick<CheckoutOrderProduct, 'sku'>, metadata?: CheckoutOrderMetadata) =>
  metadata?.reprint?.find((reprint) => reprint.sku === sku)?.addresses.length ?? 0;
