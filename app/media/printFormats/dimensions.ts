import { device } from '@/platform/device';

interface Size {
  width: number;
  height: number;
}

export interface PrintFormatSpec extends Size {
  /** Of the print's template, in pixels, the longer side first. */
  templatePrintWidth: number;
  templatePrintHeight: number;
  borderSize: number;
  /** The share of the window's width that a print may take on the screen. */
  horizontalSpacing: number;
  horizontalSpacingOnPortrait?: number;
}

const large = { horizontalSpacing: 0.8, horizontalSpacingOnPortrait: 0.6 };
const xl = { width: 152, height: 202, templatePrintWidth: 2398, templatePrintHeight: 1795, ...large };
const square = {
  width: 102,
  height: 102,
  templatePrintWidth: 1205,
  templatePrintHeight: 1205,
  horizontalSpacing: 0.6,
};

/** The formats by their id, in the order of the screens; lengths in millimetres, the shorter side first. */
export const sizes = {
  xl: { ...xl, borderSize: 3 },
  medium: {
    width: 102,
    height: 152,
    templatePrintWidth: 1795,
    templatePrintHeight: 1205,
    borderSize: 3,
    ...large,
  },
  mini: { ...square, borderSize: 3 },
  strip: {
    width: 52,
    height: 52,
    templatePrintWidth: 653,
    templatePrintHeight: 653,
    borderSize: 2,
    horizontalSpacing: 0.5,
  },
  collage: { ...square, borderSize: 0 },
  collage_xl: { ...xl, borderSize: 0 },
} satisfies Record<string, PrintFormatSpec>;

export type PrintFormat = keyof typeof sizes;
export const printFormats = Object.keys(sizes) as PrintFormat[];

export const Orientations = { PORTRAIT: 'portrait', LANDSCAPE: 'landscape' } as const;
export type Orientation = (typeof Orientations)[keyof typeof Orientations];

const PRINT_DPI = 300;

export const getProductSpecForFormat = (format: string): PrintFormatSpec | undefined =>
  Object.hasOwn(sizes, format) ? sizes[format as PrintFormat] : undefined;

export const calcMMtoPX = (millimetres: number, dpi: number) => Math.round((millimetres * dpi) / 25.4);

/** A square is landscape. */
export const getOrientationForRect = ({ width, height }: Size): Orientation =>
  width >= height ? Orientations.LANDSCAPE : Orientations.PORTRAIT;

export function getRectForOrientation({ width, height, orientation }: Size & { orientation: Orientation }) {
  const [short, long] = [Math.min(width, height), Math.max(width, height)];
  return orientation === Orientations.PORTRAIT
    ? { width: short, height: long }
    : { width: long, height: short };
}

/** Screen points for each of the rectangle's units, when it takes these shares of the window. */
export function calculateScreenToProductRatio({ width, height }: Size, widthShare = 1, heightShare = 1) {
  const window = device.window();
  return {
    widthRatio: (window.width * widthShare) / width,
    heightRatio: (window.height * heightShare) / height,
  };
}

export const calculateZoomRatio = (widthRatio: number, heightRatio: number) =>
  Math.min(widthRatio, heightRatio);

export const calculateSurfaceRect = ({ width, height }: Size, ratio: number) => ({
  width: width * ratio,
  height: height * ratio,
});

export const calculatePixelRatio = (zoom: number) => 1 / zoom;

/** How much a rectangle must grow along its longer side to reach the target. */
export const calculateImageRatioDiff = (rectangle: Size, target: Size) =>
  getOrientationForRect(rectangle) === Orientations.LANDSCAPE
    ? target.width / rectangle.width
    : target.height / rectangle.height;

/** In pixels, as the photo lies. */
export const templateSize = (format: PrintFormat, photo: Size) =>
  getRectForOrientation({
    width: sizes[format].templatePrintWidth,
    height: sizes[format].templatePrintHeight,
    orientation: getOrientationForRect(photo),
  });

export interface CropOptions {
  horizontalSpacing?: number;
  horizontalSpacingOnPortrait?: number;
}

interface CropRequest extends CropOptions {
  size: PrintFormat;
  imageWidth: number;
  imageHeight: number;
}

/** The largest print of this photo that fits the screen, as the photo editor and the frames draw it. */
export function getCropDimensions({
  size,
  imageWidth,
  imageHeight,
  horizontalSpacing = 1,
  horizontalSpacingOnPortrait,
}: CropRequest) {
  const spec = sizes[size];
  const orientation = getOrientationForRect({ width: imageWidth, height: imageHeight });
  const template = templateSize(size, { width: imageWidth, height: imageHeight });
  const print = getRectForOrientation({
    width: calcMMtoPX(spec.width, PRINT_DPI),
    height: calcMMtoPX(spec.height, PRINT_DPI),
    orientation,
  });
  const widthShare =
    (orientation === Orientations.PORTRAIT && horizontalSpacingOnPortrait) || horizontalSpacing;
  const { widthRatio, heightRatio } = calculateScreenToProductRatio(print, widthShare);
  const zoomRatio = calculateZoomRatio(widthRatio, heightRatio);
  const surface = calculateSurfaceRect(print, zoomRatio);
  return {
    widthRatio,
    heightRatio,
    zoomRatio,
    surfaceWidth: surface.width,
    surfaceHeight: surface.height,
    pixelRatio: calculatePixelRatio(zoomRatio),
    borderWidth: calcMMtoPX(spec.borderSize, PRINT_DPI) * zoomRatio,
    templatePrintWidth: template.width,
    templatePrintHeight: template.height,
  };
}

const smallestGoodSide: Partial<Record<string, number>> = { xl: 1000, medium: 1000, mini: 1000, strip: 500 };

/** True when a photo of so many pixels is too small to print well. */
export function checkImageQuality(width: number, height: number, format: string): boolean {
  return Math.max(width, height) < (smallestGoodSide[format] ?? 0);
}
