import { i18n } from '@/core/texts/i18n';
import { translate } from '@/core/texts/translate';
import type { FormattedProduct } from '@/shop/shop/types';

type Part = 'title' | 'description' | 'variant.title';

/** The catalogue has words for what the app's own texts do not know yet. */
export function productText({ key, title, text = '' }: FormattedProduct, part: Part): string {
  const path = `products:${key}.${part}`;
  if (i18n.exists(path)) return translate(path);
  return part === 'description' ? text : title;
}
