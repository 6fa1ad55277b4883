import type { ChosenPhoto, PhotoSlot } from '@/media/photoSelector/types';
import type { PhotoBookElement, PhotoBookPage, PhotoBookPhoto } from '../photoBooks/types';

type Photos = Record<string, PhotoBookPhoto>;

/** Photos that came with the book, or from another device, cannot be shown as chosen: their places are not offered. */
const isOffered = ({ type, editable, content }: PhotoBookElement, photos: Photos) =>
  type === 'image' && editable !== false && (!content || photos[content]?.localIdentifier !== undefined);

/** The places of a page for which the selector can choose a photo. */
export const getImageElementsToSelectForFromPage = ({ e }: PhotoBookPage, photos: Photos): PhotoSlot[] =>
  e
    .filter((element) => isOffered(element, photos))
    .map(({ id }) => ({ elementId: id, selectionId: Number(id.split('-')[1]) }));

/** What is in these places, as the selector knows it. */
export const getImageIDsFromPage = ({ e }: PhotoBookPage, photos: Photos): ChosenPhoto[] =>
  e.flatMap(({ id, content }) => {
    const { localIdentifier: identifier, album = '' } = photos[content] ?? {};
    return identifier ? [{ identifier, album, imageId: id }] : [];
  });
