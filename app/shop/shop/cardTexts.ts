import { translateOr } from '@/core/texts/translate';
import {
  CANVAS_FRAMES,
  CLASSIC_FRAMES,
  GIFT_CARDS_GIFTBOX,
  GIFT_CARDS_PHOTOBOOKS,
  GIFT_CARDS_STANDARD,
  SUBSCRIPTION_CLASSIC_PRODUCT_SKUS,
  SUBSCRIPTION_FAMILY_PRODUCT_SKUS,
  SUBSCRIPTION_POCKETBOOK_PRODUCT_SKUS,
} from './skuGroups';
import type { FormattedProduct } from './types';

/** Cards that stand for all products of a group. */
const groups: [skus: string[], name: string][] = [
  [SUBSCRIPTION_CLASSIC_PRODUCT_SKUS, 'ClassicSubscription'],
  [SUBSCRIPTION_FAMILY_PRODUCT_SKUS, 'FamilySubscription'],
  [SUBSCRIPTION_POCKETBOOK_PRODUCT_SKUS, 'PhotoBookSubscription'],
  [GIFT_CARDS_GIFTBOX, 'GiftCards.StarterSet'],
  [GIFT_CARDS_STANDARD, 'GiftCards.StandardSubscription'],
  [GIFT_CARDS_PHOTOBOOKS, 'GiftCards.PhotoBookSubscription'],
  [CLASSIC_FRAMES, 'ClassicFrames'],
  [CANVAS_FRAMES, 'CanvasFrames'],
];

/** What a product's card says. The catalogue has words for what the app's own texts do not know yet. */
export function cardTexts({ key, title, textShort = '' }: FormattedProduct, standsForGroup: boolean) {
  const group = standsForGroup && groups.find(([skus]) => skus.includes(key));
  const name = group ? group[1] : key;
  const text = (part: string, otherwise: string) => translateOr(otherwise, `shop:ShopPage.${name}.${part}`);
  return { title: text('title', title), subtitle: text('subtitle', textShort) };
}
