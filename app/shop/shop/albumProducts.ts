import type { FormattedProduct } from './types';

/** Whether these are photo books and nothing else; extra pages alone are no book. */
export const checkForAlbumProducts = (products: Pick<FormattedProduct, 'type'>[]): boolean =>
  products.some(({ type }) => type === 'album') &&
  products.every(({ type }) => type === 'album' || type === 'album-pages');
