import { defaultImagePosition, identityPosition } from '../../app/photoBooks/layouts/geometry';
import type { LayoutTemplate, TemplateLayout, TextElement } from '../../app/photoBooks/layouts/types';
import type { PhotoBookElement, PhotoBookPage } from '../../app/photoBooks/photoBooks/types';
import type { UserPicture } from '../../app/pictureOrders/userpictures/types';
import { bookLayouts } from './layouts';

export type StoredPhoto = Pick<UserPicture, 'originalRef' | 'metadata'>;

interface Filling {
  /** For the places from the first on; what is left stays empty. */
  photos: StoredPhoto[];
  textFor?: (place: TextElement) => string | undefined;
}

export function layoutOf(id: string): LayoutTemplate {
  const layout = bookLayouts.find((one) => one.id === id);
  if (!layout) throw new Error(`There is no layout ${id}`);
  return layout;
}

/** The photo fills its place. */
function placed(place: TemplateLayout['elements'][number], { originalRef, metadata }: StoredPhoto) {
  const { width, height } = metadata;
  return { content: originalRef, pos: { ...defaultImagePosition(height, width, place), width, height } };
}

/** A page of this layout; without anything to fill it with, one that is being prepared. */
export function pageWith(
  id: string,
  { id: tId, elements }: TemplateLayout,
  filling?: Filling,
): PhotoBookPage {
  const left = [...(filling?.photos ?? [])];
  const e = elements
    .filter(({ editable }) => editable !== false)
    .map((place): PhotoBookElement => {
      const element = { id: place.id, type: place.type, editable: true };
      if (place.type === 'text') return { ...element, content: filling?.textFor?.(place) ?? '' };
      const photo = left.shift();
      if (photo) return { ...element, ...placed(place, photo) };
      return { ...element, content: filling ? '' : 'preparing', pos: identityPosition };
    });
  return { id, tId, e };
}
