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

/** An even number, for two photos share a spread. */
const AT_ONCE = 8;

/**
 * Copies photos and places them piece by piece: a phone may end the program meanwhile, and what is placed by then stays.
 * Those that cannot be had leave no gap. Resolves with the copies; fails when there are none.
 */
export async function placeInPieces<Photo>(
  photos: Photo[],
  copy: (photos: Photo[]) => Promise<PhotoBookPhoto[]>,
  place: (copies: PhotoBookPhoto[]) => void,
): Promise<PhotoBookPhoto[]> {
  const copies: PhotoBookPhoto[] = [];
  let placed = 0;
  let failure: unknown;
  for (let start = 0; start < photos.length; start += AT_ONCE) {
    try {
      copies.push(...(await copy(photos.slice(start, start + AT_ONCE))));
    } catch (error) {
      failure = error;
    }
    const isLast = start + AT_ONCE >= photos.length;
    // A single one waits for its neighbour.
    const ready = isLast ? copies.length : copies.length - (copies.length % 2);
    if (ready > placed) place(copies.slice(placed, ready));
    placed = ready;
  }
  if (copies.length === 0) throw failure;
  return copies;
}
