import type { LayoutTemplate } from '../layouts/types';
import type { PhotoBook, PhotoBookPage, PhotoBookPhoto } from '../photoBooks/types';
import { createPageFromTemplate } from './building';
import { filledWith } from './placing';

/** New spreads with two photos each, in the order of the photos. */
export function spreadsWith(
  photos: PhotoBookPhoto[],
  template: LayoutTemplate,
  book: Pick<PhotoBook, 'created'>,
): PhotoBookPage[] {
  const [left, right] = ['image-01', 'image-02'].map((id) =>
    template['pdf-square'].elements.find((place) => place.id === id),
  );
  return photos
    .filter((_, index) => index % 2 === 0)
    .map((first, index) => {
      const chosen = [
        { place: left, photo: first },
        { place: right, photo: photos[2 * index + 1] },
      ];
      const page = createPageFromTemplate(template);
      return {
        ...page,
        e: page.e.map((element) => {
          const { place, photo } = chosen.find((one) => one.place?.id === element.id) ?? {};
          return place && photo ? { ...element, ...filledWith(photo, place, template, book) } : element;
        }),
      };
    });
}
