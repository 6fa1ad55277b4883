import { realtimeDb } from '@/platform/realtimeDb';
import type { CategoryEntry, FormattedProducts, Product } from '@/shop/shop/types';
import { path } from '../path';
import { read } from '../request';
import { ServiceError } from '../ServiceError';
import { FOTELLA_API_PATH } from '../services';
import { formatProducts } from './formattedProducts';

export const getProducts = () => read<Record<string, Product>>(`${FOTELLA_API_PATH()}/products/`);

export const getProduct = (key: string) => read<Product>(FOTELLA_API_PATH() + path`/products/${key}`);

// The plans of the membership are products as well.
export const getSubscriptions = getProducts;
export const getSubscription = getProduct;

/** The products of a type ('' for every type) as members in `country` who read `language` see them. */
export async function getFormattedProducts(
  type = '',
  language = 'nl',
  country = 'NL',
): Promise<FormattedProducts> {
  return formatProducts((await getProducts()).data, { type, language, country });
}

/** By category id. */
export async function getProductCategories() {
  const categories = await realtimeDb.once('ProductCategories').catch(() => {
    throw new ServiceError();
  });
  return (categories ?? {}) as Record<string, CategoryEntry>;
}
