import { defaultImagePosition, identityPosition } from '../../app/photoBooks/layouts/geometry';
import type { LayoutTemplate, TemplateLayout } from '../../app/photoBooks/layouts/types';
import type { PhotoBookElement, PhotoBookPage } from '../../app/photoBooks/photoBooks/types';
import type { UserPicture } from '../../app/pictureOrders/userpictures/types';
import type { Context } from '../context';

export const PHOTOS_ON_SPREAD = 2;

const isPlace = ({ editable }: { editable?: boolean }) => editable !== false;

/** The usual cover, and the first spread for two photos. */
export function layoutsOf({ documents }: Context) {
  const classic = documents
    .find({ collection: 'templates', where: ['category', '==', 'classic'] })
    .map(({ id, data }) => ({ ...(data as unknown as LayoutTemplate), id }))
    .filter(({ active }) => active !== false);
  const photosOn = ({ 'pdf-square': { elements } }: LayoutTemplate) =>
    elements.filter((one) => one.type === 'image' && isPlace(one)).length;
  const cover = classic.find(({ id }) => id === 'classic2-cover');
  const spread = classic.find((one) => one.type === 'page' && photosOn(one) === PHOTOS_ON_SPREAD);
  if (!cover || !spread) throw new Error('There are no layouts for a photo book');
  return { cover: cover['pdf-square'], spread: spread['pdf-square'] };
}

/** A page with these photos in its places; without any, one that is being prepared. */
export function pageWith(
  id: string,
  { id: tId, elements }: TemplateLayout,
  photos?: UserPicture[],
): PhotoBookPage {
  const left = [...(photos ?? [])];
  const e = elements.filter(isPlace).map((place): PhotoBookElement => {
    const element = { id: place.id, type: place.type, editable: true };
    if (place.type === 'text') return { ...element, content: '' };
    const photo = left.shift();
    if (!photo) return { ...element, content: photos ? '' : 'preparing', pos: identityPosition };
    const { width, height } = photo.metadata;
    const pos = { ...defaultImagePosition(height, width, place), width, height };
    return { ...element, content: photo.originalRef, pos };
  });
  return { id, tId, e };
}
