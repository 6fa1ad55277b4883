import { CANVAS_FRAMES, MEMORY_BOX, WEB_EDITOR_SKUS } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';

const COMING_SOON_SKUS = [MEMORY_BOX, ...CANVAS_FRAMES];

/** The member puts a photo into these in the browser. */
export const isMadeInBrowser = ({ key }: FormattedProduct) => WEB_EDITOR_SKUS.includes(key);

type NextStep = 'openWebEditor' | 'tellComingSoon' | 'createAccount' | 'makeBook' | 'writeMessage' | 'add';

/** What the main button of a product leads to. */
export function nextStep(product: FormattedProduct, hasAccount: boolean): NextStep {
  if (isMadeInBrowser(product)) return 'openWebEditor';
  if (COMING_SOON_SKUS.includes(product.key)) return 'tellComingSoon';
  if (!hasAccount) return 'createAccount';
  if (product.type === 'album') return 'makeBook';
  return product.type === 'coupon' ? 'writeMessage' : 'add';
}
