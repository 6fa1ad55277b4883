/** What the price of a size includes, by SKU; other books have one price for every number of pages. */
const basePages: Partial<Record<string, number>> = { 603: 24, 604: 18, 605: 24 };

/** The pages that are paid beside the book. */
export const getExtraPages = (sku: string, pages: number): number =>
  Math.max(0, pages - (basePages[sku] ?? pages));
