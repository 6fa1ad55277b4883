import { IStoryStatus } from '@/core/enumerations';
import { random } from '@/platform/random';
import { defaultImagePosition, identityPosition } from '../layouts/geometry';
import type { LayoutsSlice } from '../layouts/slice';
import type { LayoutTemplate, TemplateElement, TemplateLayout } from '../layouts/types';
import type { PhotoBook, PhotoBookElement, PhotoBookPage, PhotoBookPhoto } from '../photoBooks/types';
import { getPhotoBookStyle, type PhotoBookStyle } from './bookKinds';
import { newStamp } from './stamps';

const isEditable = ({ editable }: TemplateElement) => editable !== false;

const elementFor = ({ id, type, editable = true, content = '' }: TemplateElement): PhotoBookElement => ({
  id,
  type,
  editable,
  content: editable ? '' : content,
  ...(type === 'image' && { pos: identityPosition }),
});

/** Those of a layout that can be changed. */
export const emptyPlaces = ({ elements }: TemplateLayout): PhotoBookElement[] =>
  elements.filter(isEditable).map(elementFor);

/** A baby book has one cover; another book the one that is asked for, or the usual one. */
function coverLayout(templates: LayoutsSlice, style: PhotoBookStyle, tId = 'classic2-cover'): TemplateLayout {
  const covers = Object.values(templates).filter(
    ({ category, type }) => category === style && type === 'cover',
  );
  const wanted = style === 'kinderloom' ? 'kinderloom-cover' : tId;
  const cover = covers.find(({ id }) => id === wanted) ?? covers[0];
  if (!cover) throw new Error(`There is no cover for a ${style} book`);
  return cover['pdf-square'];
}

/** An empty cover: only what can be changed. Fails while no layout of a cover is here. */
export function getCoverPage(templates: LayoutsSlice, style: PhotoBookStyle, tId?: string): PhotoBookPage {
  const layout = coverLayout(templates, style, tId);
  const stamp = newStamp();
  return {
    id: '',
    tId: layout.id,
    e: emptyPlaces(layout),
    created: stamp,
    updated: stamp,
  };
}

/** An empty spread, with what belongs to its layout. */
export const createPageFromTemplate = ({ 'pdf-square': layout }: LayoutTemplate): PhotoBookPage => ({
  id: random.uuid(),
  tId: layout.id,
  e: layout.elements.map(elementFor),
  created: newStamp(),
});

export function createPhotoBookFromTemplate(
  templates: LayoutsSlice,
  style: PhotoBookStyle,
  userId: string,
): PhotoBook {
  const stamp = newStamp();
  return {
    id: random.uuid(),
    title: '',
    userId,
    order: [],
    created: stamp,
    updated: stamp,
    metadata: { style },
    status: IStoryStatus.Ready,
    pdfCover: getCoverPage(templates, style),
  };
}

/** The cover that a book without one gets; what it had in the places of the same name stays. */
export function renewedCover(templates: LayoutsSlice, book: PhotoBook, tId?: string): PhotoBookPage {
  const cover = getCoverPage(templates, getPhotoBookStyle(book), tId);
  const before = new Map(book.pdfCover?.e.map((element) => [element.id, element]));
  return {
    ...cover,
    e: cover.e.map((element) => {
      const { content = '', pos = element.pos } = before.get(element.id) ?? {};
      return { ...element, content, ...(pos && { pos }) };
    }),
  };
}

const byId = (one: TemplateElement, other: TemplateElement) => (one.id < other.id ? -1 : 1);

type Photos = Record<string, PhotoBookPhoto>;

/**
 * A photo fills its new place anew; what was cut out of it stays as it is. Older releases did not write its size down:
 * then its record tells it.
 */
export function placeIn(
  place: TemplateElement,
  { content, croppedContent, pos }: PhotoBookElement,
  photos: Photos = {},
) {
  const { width, height } = pos?.width && pos.height ? pos : (photos[content] ?? {});
  if (croppedContent || !width || !height) return { content, croppedContent, pos };
  return { content, pos: { ...defaultImagePosition(height, width, place), width, height } };
}

/**
 * The same page on another layout. Photos move into its places in their order, texts into the place of the same name;
 * what finds no place is lost.
 */
export function migrateElementsToNewLayout(
  page: PhotoBookPage,
  layout: TemplateLayout,
  known?: Photos,
): PhotoBookPage {
  const places = layout.elements.filter(isEditable).sort(byId);
  const photos = page.e.filter(
    ({ type, editable, content }) => type === 'image' && editable !== false && content,
  );
  const texts = new Map(
    page.e.map((element) => [element.id, element.type === 'text' ? element.content : '']),
  );
  return {
    ...page,
    tId: layout.id,
    e: [
      ...places
        .filter(({ type }) => type === 'image')
        .map((place, index) => {
          const photo = photos[index];
          return { ...elementFor(place), ...(photo && placeIn(place, photo, known)) };
        }),
      ...places
        .filter(({ type }) => type === 'text')
        .map((place) => ({ ...elementFor(place), content: texts.get(place.id) ?? '' })),
    ],
    updated: newStamp(),
  };
}
