import { checkForAlbumProducts } from '../shop/albumProducts';
import type { FormattedProduct } from '../shop/types';
import { plansFor } from './plans';

/** What a code is used for, by the products that it applies to. */
export type Purpose = 'photoBook' | 'plan' | 'shop';

export function purposeOf(products: FormattedProduct[]): Purpose {
  if (checkForAlbumProducts(products)) return 'photoBook';
  return plansFor(products).length > 0 ? 'plan' : 'shop';
}
