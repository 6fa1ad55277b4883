import { degToRad } from '@/core/angles';
import type { ImagePosition } from '../photoBooks/types';
import type { LayoutTemplate, TemplateElement, TemplateLayout, TextElement } from './types';

interface Size {
  width: number;
  height: number;
}

export interface CropRect extends Size {
  x: number;
  y: number;
}

export const identityPosition: ImagePosition = { x: 0, y: 0, r: 0, scale: 1 };

function sizeOf({ position }: TemplateElement): Size {
  const { width, height } = position;
  if (!width || !height) throw new Error('Invalid template');
  return { width, height };
}

/** Fills the place: what is too much in one direction is cut off at both ends. */
export function defaultImagePosition(
  photoHeight: number,
  photoWidth: number,
  element: TemplateElement,
): ImagePosition {
  const { width, height } = sizeOf(element);
  return { ...identityPosition, scale: Math.max(height / photoHeight, width / photoWidth) };
}

/** Shows the whole photo within the place. */
export function fitImageInTemplate(
  element: TemplateElement,
  photoHeight: number,
  photoWidth: number,
): ImagePosition {
  const { width, height } = sizeOf(element);
  return { ...identityPosition, scale: Math.min(height / photoHeight, width / photoWidth) };
}

/** How far the photo has to move for the middle of the crop to come to the middle of the place. */
export const convertCropRectCoordinates = (
  { x, y, width, height }: CropRect,
  photoHeight: number,
  photoWidth: number,
): CropRect => ({
  x: -(x + width / 2 - photoWidth / 2),
  y: -(y + height / 2 - photoHeight / 2),
  width,
  height,
});

/** Shows exactly what the member has cut out, in a photo that was turned by so many degrees. */
export function calculateImagePosition(
  element: TemplateElement,
  cropRect: CropRect,
  photoHeight: number,
  photoWidth: number,
  rotation = 0,
): ImagePosition {
  const isOnItsSide = Math.abs(rotation) % 180 === 90;
  const crop = isOnItsSide
    ? convertCropRectCoordinates(cropRect, photoWidth, photoHeight)
    : convertCropRectCoordinates(cropRect, photoHeight, photoWidth);
  const { width, height } = sizeOf(element);
  const scale = Math.max(height / crop.height, width / crop.width);
  return { scale, x: crop.x * scale, y: crop.y * scale, r: degToRad(rotation) };
}

type LayoutName = 'pdf-square' | 'mobile-portrait';

function convert(
  { x, y, scale, r }: ImagePosition,
  template: LayoutTemplate,
  elementId: string,
  [from, to]: [LayoutName, LayoutName],
): ImagePosition {
  const widthIn = (layout: LayoutName) => {
    const element = template[layout]?.elements.find(({ id }) => id === elementId);
    if (!element) throw new Error('Templates not found to convert the position');
    return element.position.width || 1;
  };
  const ratio = widthIn(to) / widthIn(from);
  return { x: x * ratio, y: y * ratio, scale: scale * ratio, r };
}

/** Books of the older engine keep positions in the units of the portrait layout. */
export const convertPdfSquareToMobilePortraitPosition = (
  position: ImagePosition,
  template: LayoutTemplate,
  elementId: string,
) => convert(position, template, elementId, ['pdf-square', 'mobile-portrait']);

export const convertMobilePortraitToPdfSquarePosition = (
  position: ImagePosition,
  template: LayoutTemplate,
  elementId: string,
) => convert(position, template, elementId, ['mobile-portrait', 'pdf-square']);

export interface PageView {
  layout: TemplateLayout;
  /** Two printed pages side by side, or one. */
  view: Size & { pages: 1 | 2 };
}

/** Where a place lies on its printed page, on the screen. */
export function calculateRelativePosition({ position }: TemplateElement, { layout, view }: PageView) {
  const across = view.width / view.pages / layout.width;
  const down = view.height / layout.height;
  return {
    top: (position.top || 0) * down,
    left: (position.left || 0) * across,
    width: (position.width || 0) * across,
    height: (position.height || 0) * down,
  };
}

/** A text's measures on the screen. */
export function calculateRelativeFontSize(element: TextElement, { layout, view }: PageView) {
  const factor = Math.max(view.height, view.width / view.pages) / Math.max(layout.height, layout.width);
  const { fontSize = 0, letterSpacing = 0, lineHeight = 0 } = element;
  return {
    fontSize: fontSize * factor,
    letterSpacing: letterSpacing * factor,
    lineHeight: lineHeight * factor,
  };
}
