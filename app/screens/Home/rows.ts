import type { FormattedProduct } from '@/shop/shop/types';

export interface ShopSection {
  /** The id of a category. */
  title: string;
  data: FormattedProduct[];
}

export type HomeRow =
  | { kind: 'drafts'; count: number }
  | { kind: 'pills' }
  | { kind: 'title'; category: string }
  | { kind: 'products'; products: FormattedProduct[] }
  | { kind: 'expected' };

export const keyOf = (row: HomeRow): string => {
  if (row.kind === 'title') return `title ${row.category}`;
  return row.kind === 'products' ? row.products.map(({ key }) => key).join() : row.kind;
};

/** Everything on Home from top to bottom. Products stand two to a row. */
export function homeRows(draftCount: number, sections: ShopSection[]): HomeRow[] {
  const drafts: HomeRow[] = draftCount > 0 ? [{ kind: 'drafts', count: draftCount }] : [];
  if (sections.length === 0) return [...drafts, { kind: 'expected' }];
  return [
    ...drafts,
    { kind: 'pills' },
    ...sections.flatMap(({ title, data }): HomeRow[] => [
      { kind: 'title', category: title },
      ...data.flatMap((_, place): HomeRow[] =>
        place % 2 === 0 ? [{ kind: 'products', products: data.slice(place, place + 2) }] : [],
      ),
    ]),
  ];
}
