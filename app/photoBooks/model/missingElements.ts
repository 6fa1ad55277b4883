import type { LayoutTemplate } from '../layouts/types';
import type { PhotoBookElement, PhotoBookPage } from '../photoBooks/types';

export type MissingReason = 'upload-error' | 'missing-content';

export interface MissingElement extends PhotoBookElement {
  error: MissingReason;
}

/** What each printed page still lacks; a cover has its front on the left. */
export interface MissingSpreadElements {
  leftPage: MissingElement[];
  rightPage: MissingElement[];
}

export const nothingMissing: MissingSpreadElements = { leftPage: [], rightPage: [] };

/** `failed` are the ids of the places whose photo could not be sent. */
export function getMissingElementsOfPage(
  { 'pdf-square': layout }: LayoutTemplate,
  page: PhotoBookPage,
  failed: string[] = [],
): MissingSpreadElements {
  const missingOn = (side: 1 | 2) =>
    layout.elements.flatMap((place): MissingElement[] => {
      const element = page.e.find(({ id }) => id === place.id);
      if (!element || element.editable === false || (place.page ?? 1) !== side) return [];
      if (failed.includes(element.id)) return [{ ...element, error: 'upload-error' }];
      return element.content ? [] : [{ ...element, error: 'missing-content' }];
    });
  return { leftPage: missingOn(1), rightPage: missingOn(2) };
}

/** What went wrong is worth more words than what is still to be done. */
export const worstOf = (missing: MissingElement[]): MissingReason | undefined =>
  missing.some(({ error }) => error === 'upload-error') ? 'upload-error' : missing[0]?.error;

export const isPhotoBookCoverComplete = (cover?: PhotoBookPage): boolean =>
  cover?.e.every(({ editable, content }) => editable === false || content) ?? false;
