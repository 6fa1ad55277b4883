import type { FormattedProduct } from './types';

/** A product's first picture, as large as a list needs it. */
export const listPicture = ({ thumbSrc, imageSrc }: FormattedProduct): string | undefined =>
  (thumbSrc?.[0] ?? imageSrc?.[0])?.trim();
