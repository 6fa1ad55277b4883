interface BookSize {
  /** What the price includes. */
  basePages: number;
  /** As what each further page is sold. */
  extraPageSku: string;
}

/** By the SKU of the book; others have one price for every number of pages. */
export const bookSizes: Partial<Record<string, BookSize>> = {
  603: { basePages: 24, extraPageSku: '613' },
  604: { basePages: 18, extraPageSku: '614' },
  605: { basePages: 24, extraPageSku: '615' },
};

export const isExtraPage = (sku: string) =>
  Object.values(bookSizes).some((size) => size?.extraPageSku === sku);

export const getExtraPages = (sku: string, pages: number): number =>
  Math.max(0, pages - (bookSizes[sku]?.basePages ?? pages));
