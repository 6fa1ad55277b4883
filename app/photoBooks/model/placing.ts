import {
  convertMobilePortraitToPdfSquarePosition,
  convertPdfSquareToMobilePortraitPosition,
  defaultImagePosition,
  identityPosition,
} from '../layouts/geometry';
import type { LayoutTemplate, TemplateElement, TemplateLayout } from '../layouts/types';
import type { ImagePosition, PhotoBook, PhotoBookElement, PhotoBookPhoto } from '../photoBooks/types';
import { isLegacyPhotoBookFromStories } from './bookKinds';

type Made = Pick<PhotoBook, 'created'>;

/** The sample that stands in for a layout which has not been loaded yet has no such form. */
const portraitFor = (book: Made, template: LayoutTemplate): TemplateLayout | undefined =>
  isLegacyPhotoBookFromStories(book) ? template['mobile-portrait'] : undefined;

/** The form of the layout in whose units the book keeps its photos. */
export const layoutFor = (book: Made, template: LayoutTemplate): TemplateLayout =>
  portraitFor(book, template) ?? template['pdf-square'];

/** As the book keeps it; the size of the photo is not lost. */
export function positionInBook(
  book: Made,
  template: LayoutTemplate,
  { id }: TemplateElement,
  position: ImagePosition,
): ImagePosition {
  if (!portraitFor(book, template)) return position;
  return { ...position, ...convertPdfSquareToMobilePortraitPosition(position, template, id) };
}

/** As it is drawn and printed. */
export const positionOnPage = (
  book: Made,
  template: LayoutTemplate,
  { id }: TemplateElement,
  position: ImagePosition,
): ImagePosition =>
  portraitFor(book, template) ? convertMobilePortraitToPdfSquarePosition(position, template, id) : position;

/** What a place holds once this photo has been put into it: the photo fills it. */
export function filledWith(
  { identifier, width, height }: PhotoBookPhoto,
  place: TemplateElement,
  template: LayoutTemplate,
  book: Made,
): Partial<PhotoBookElement> {
  const position = { ...defaultImagePosition(height, width, place), width, height };
  return { content: identifier, croppedContent: '', pos: positionInBook(book, template, place, position) };
}

export const emptied: Partial<PhotoBookElement> = { content: '', croppedContent: '', pos: identityPosition };
