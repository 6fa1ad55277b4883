import type { FormattedProduct } from './types';

/** The photos of a strip are printed on one piece of paper. */
const PHOTOS_ON_STRIP = 3;

/** How many prints of each format a photo set brings, in the order of the set. */
export function printsOfSet({
  metadata,
}: Pick<FormattedProduct, 'metadata'>): [format: string, count: number][] {
  const slots = metadata?.templates ?? [];
  return [...new Set(slots)].map((format) => {
    const count = slots.filter((other) => other === format).length;
    return [format, format === 'strip' ? count / PHOTOS_ON_STRIP : count];
  });
}
