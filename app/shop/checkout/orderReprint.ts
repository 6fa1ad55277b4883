import type { FormattedProduct } from '../shop/types';
import type { CheckoutOperations } from './types';

interface Reprint {
  /** The photo set that is printed once more for each address. */
  printId: string;
  addresses: string[];
  product?: FormattedProduct;
}

/** Puts copies of a photo set into the cart. Fails when they are not in it. */
export async function orderReprint(
  { updateOrderMetadata, addProductToOrder }: CheckoutOperations,
  { printId, addresses, product }: Reprint,
): Promise<void> {
  if (product) await updateOrderMetadata({ reprint: [{ printId, addresses, sku: product.key }] });
  // The set itself is not bought again: only its copies are.
  if (!(await addProductToOrder({ product, units: 0 }))) throw new Error('Nothing was added');
}
