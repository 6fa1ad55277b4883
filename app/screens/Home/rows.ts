/*
 * Decides which rows Home has and in what order, as plain data without any drawing. Drafts or an
 * invitation come first, then the pills and the sections, or a single waiting row if there are no
 * sections.
 */
import type { FormattedProduct } from '@/shop/shop/types';

export interface ShopSection {
  /** The id of a category. */
  title: string;
  data: FormattedProduct[];
}

export type HomeRow =
  | { kind: 'drafts'; count: number }
  | { kind: 'redeem'; below: 'header' | 'gifts' }
  | { kind: 'pills' }
  | { kind: 'title'; category: string }
  | { kind: 'products'; products: FormattedProduct[] }
  | { kind: 'expected' };

/**
 * Keys have to differ within the list. Two redeem rows can stand in it at once, hence the place in
 * their key.
 */
export const keyOf = (row: HomeRow): string => {
  if (row.kind === 'title') return `title ${row.category}`;
  if (row.kind === 'redeem') return `redeem ${row.below}`;
  return row.kind === 'products' ? row.products.map(({ key }) => key).join() : row.kind;
};

interface Begun {
  draftCount: number;
  /** A code is redeemed already, and says so above. */
  hasCode: boolean;
}

/**
 * Drafts push out the invitation, whether or not there is a code.
 */
function firstRows({ draftCount, hasCode }: Begun): HomeRow[] {
  if (draftCount > 0) return [{ kind: 'drafts', count: draftCount }];
  return hasCode ? [] : [{ kind: 'redeem', below: 'header' }];
}

/** Everything on Home from top to bottom. Products stand two to a row. */
export function homeRows(begun: Begun, sections: ShopSection[]): HomeRow[] {
  // No pills either, as there is nothing to lead to. Otherwise a section of five products gives
  // its title and rows of two, two and one.
  if (sections.length === 0) return [...firstRows(begun), { kind: 'expected' }];
  return [
    ...firstRows(begun),
    { kind: 'pills' },
    ...sections.flatMap(({ title, data }): HomeRow[] => [
      { kind: 'title', category: title },
      ...data.flatMap((_, place): HomeRow[] =>
        place % 2 === 0 ? [{ kind: 'products', products: data.slice(place, place + 2) }] : [],
      ),
      ...(title === 'coupon' ? [{ kind: 'redeem', below: 'gifts' } as const] : []),
    ]),
  ];
}
