import { ClassicYearlyPackageId, FamilyYearlyPackageId, POCKETBOOK_PLAN } from './skuGroups';
import type { FormattedProducts, ProductCategory } from './types';

/** Categories that show a choice of their products on the home page, in this order. */
const picks: Record<string, string[]> = {
  coupon: ['105', '120', '115'],
  subscription: [ClassicYearlyPackageId, FamilyYearlyPackageId, POCKETBOOK_PLAN],
  wall: ['701', '713'],
};

/** The shop on the home page: one section for each of the categories in `order`. */
export function shopProductsAndCategorySelectorUpdated(
  products: FormattedProducts,
  categories: Record<string, ProductCategory>,
  excluded: string[],
  order: string[],
) {
  const productsOf = (category: string) =>
    picks[category]?.flatMap((key) => products[key] ?? []) ??
    Object.values(products).filter(({ type }) => type === category);

  return order
    .filter((category) => category in categories && !excluded.includes(category))
    .map((category) => ({ title: category, data: productsOf(category) }));
}
