import { useWindowDimensions } from 'react-native';
import { CARD_HEIGHT } from '@/navigation/drafts/views/DraftItemCard';
import { cardHeight, useCardWidth } from '@/shop/views/ProductCard';
import { bannerHeight } from './RedeemGiftCodeBanner';
import type { HomeRow } from './rows';

const TABLET = 600;

/** What the sizes on Home depend on. */
export interface Measures {
  card: number;
  pill: number;
  fontScale: number;
}

export function useMeasures(): Measures {
  const { width, fontScale } = useWindowDimensions();
  return {
    card: useCardWidth(),
    pill: width < TABLET ? 60 : 80,
    fontScale,
  };
}

/** The height of a row, as it is drawn: the list finds its way without drawing it first. */
export const heightOf = (row: HomeRow, { card, pill, fontScale }: Measures): number =>
  ({
    // Below several drafts stand their dots.
    drafts: CARD_HEIGHT + (row.kind === 'drafts' && row.count > 1 ? 60 : 16),
    redeem: bannerHeight(fontScale) + 24,
    pills: pill + 28 + 30 * fontScale,
    title: 32 + 44 * fontScale,
    products: cardHeight(card, fontScale),
    expected: 2 * cardHeight(card, fontScale),
  })[row.kind];
