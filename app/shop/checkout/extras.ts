import {
  GIFT_CARDS_GIFTBOX,
  GIFT_CARDS_PHOTOBOOKS,
  GIFT_CARDS_STANDARD,
  MEMORY_BOX,
  PHOTOBOOK_SKUS,
} from '../shop/skuGroups';
import type { CheckoutOrderMetadata, CheckoutProducts } from '../shop/types';

const GIFT_CARDS = [...GIFT_CARDS_STANDARD, ...GIFT_CARDS_GIFTBOX, ...GIFT_CARDS_PHOTOBOOKS];

/**
 * What was chosen for a product goes with that product: prints for three addresses would otherwise be charged with
 * whatever the member buys next.
 */
export function extrasFor(
  products: CheckoutProducts,
  metadata: CheckoutOrderMetadata,
): CheckoutOrderMetadata {
  const { reprint, storyId, message, boxTitle, boxSubTitle, ...others } = metadata;
  const holds = (skus: string[]) => skus.some((sku) => sku in products);
  return {
    ...others,
    ...(reprint && holds(reprint.map(({ sku }) => sku)) && { reprint }),
    ...(storyId && holds(PHOTOBOOK_SKUS) && { storyId }),
    ...(message && holds(GIFT_CARDS) && { message }),
    ...(holds([MEMORY_BOX]) && { boxTitle, boxSubTitle }),
  };
}
