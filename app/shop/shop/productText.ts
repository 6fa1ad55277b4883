import { translateOr } from '@/core/texts/translate';
import type { FormattedProduct } from './types';

type Part = 'title' | 'description' | 'variant.title';

/** The catalogue has words for what the app's own texts do not know yet. */
export const productText = ({ key, title, text = '' }: FormattedProduct, part: Part): string =>
  translateOr(part === 'description' ? text : title, `products:${key}.${part}`);
