import type { CategoryEntry, FormattedProducts, ProductCategory } from './types';

/** Product types that can be a category of the shop. */
const CATEGORY_TYPES = [
  'coupon',
  'pictures',
  'product',
  'scrapbooking',
  'subscription',
  'album',
  'wall',
  'card',
];

const LAST = 100;

/** The categories that have something to sell, in the order of the shop. */
export function groupByCategory(
  entries: Record<string, CategoryEntry>,
  products: FormattedProducts,
): Record<string, ProductCategory> {
  const ofType = (id: string) =>
    Object.fromEntries(Object.entries(products).filter(([, { type }]) => type === id));

  const categories = Object.entries(entries)
    .filter(([id]) => CATEGORY_TYPES.includes(id))
    .map(([id, { title, description, thumb, order }]) => ({
      id,
      title,
      description,
      imageSrc: thumb,
      order: order || LAST,
      products: ofType(id),
    }))
    .filter(({ products }) => Object.keys(products).length > 0)
    .sort((one, other) => one.order - other.order);
  return Object.fromEntries(categories.map((category) => [category.id, category]));
}
