/*
 * Checks the print geometry against worked numbers, from the crop on the screen and the preview's
 * border and style to the quality limit, and the grouping of an order's slots. Screen sizes are
 * shares of the window, so a window of 390 by 844 is set before each test.
 */
import { checkImageQuality, getCropDimensions, type PrintFormat, sizes } from './dimensions';
import { createTemplatesForPreview } from './groupByFormat';
import { getBorderSize, getPhotoStyle } from './photoStyle';

function resizeWindow(clientWidth: number, clientHeight: number) {
  // The DOM offers these sizes as read-only, so properties of the element's own are laid over
  // them; `configurable` allows the next call to define them again.
  Object.defineProperties(document.documentElement, {
    clientWidth: { value: clientWidth, configurable: true },
    clientHeight: { value: clientHeight, configurable: true },
  });
  window.dispatchEvent(new Event('resize'));
}

beforeEach(() => resizeWindow(390, 844));

test.each<
  [PrintFormat, number, number, [surface: [number, number], border: number, template: [number, number]]]
>([
  ['xl', 3000, 4000, [[234, 311.04], 4.563, [1795, 2398]]],
  ['xl', 4000, 3000, [[312, 234.72], 4.577, [2398, 1795]]],
  ['medium', 4000, 3000, [[312, 209.45], 6.083, [1795, 1205]]],
  ['mini', 3000, 4000, [[234, 234], 6.797, [1205, 1205]]],
  ['strip', 4000, 3000, [[195, 195], 7.622, [653, 653]]],
  ['collage', 100, 100, [[234, 234], 0, [1205, 1205]]],
])('a %s print of a photo of %d by %d on the screen', (size, imageWidth, imageHeight, expected) => {
  // Spreading the format's spec hands over its window shares. First row: 152 by 202 mm at 300 dpi
  // are 1795 by 2386 pixels, and a standing print takes 0.6 of 390, which is 234 points. The zoom
  // is 234 / 1795, about 0.1304, giving a height of 311.04 and, for a border of 3 mm or 35 pixels,
  // 4.563.
  const crop = getCropDimensions({ size, imageWidth, imageHeight, ...sizes[size] });
  const [[width, height], border, template] = expected;
  expect(crop.surfaceWidth).toBeCloseTo(width, 1);
  expect(crop.surfaceHeight).toBeCloseTo(height, 1);
  expect(crop.borderWidth).toBeCloseTo(border, 2);
  expect([crop.templatePrintWidth, crop.templatePrintHeight]).toEqual(template);
  expect(crop.pixelRatio * crop.zoomRatio).toBeCloseTo(1);
});

test('without a share of its own a print takes the width, and never more than the height', () => {
  expect(getCropDimensions({ size: 'mini', imageWidth: 1, imageHeight: 2 }).surfaceWidth).toBeCloseTo(390);
  // Now 200 / 1205 is less than 390 / 1205, so the height sets the zoom.
  resizeWindow(390, 200);
  expect(getCropDimensions({ size: 'mini', imageWidth: 1, imageHeight: 2 }).surfaceWidth).toBeCloseTo(200);
});

// The longer side counts, and the limit itself is enough: 1000 by 600 passes for 'xl'. Without a
// limit of its own a format is measured against 0, so even 10 by 10 passes.
test.each([
  [999, 999, 'xl', true],
  [1000, 600, 'xl', false],
  [499, 499, 'strip', true],
  [500, 10, 'strip', false],
  [10, 10, 'collage', false],
  [10, 10, 'poster', false],
])('a photo of %d by %d is too small for "%s": %s', (width, height, format, isTooSmall) => {
  expect(checkImageQuality(width, height, format)).toBe(isTooSmall);
});

// The smaller ratio of preview to print sets the border: 264 / 152 is about 1.737, times 3 mm and
// the emphasis of 1.3 gives 6.774. Swapping the sides changes nothing. 'collage_xl' has no border,
// and 'poster' is no known format.
test.each([
  [351, 264, 'xl', 6.774],
  [312, 209, 'medium', 7.991],
  [209, 312, 'medium', 7.991],
  [351, 264, 'collage_xl', 0],
  [351, 264, 'poster', 0],
])('the border of a preview of %d by %d in "%s"', (width, height, format, border) => {
  expect(getBorderSize(width, height, format)).toBeCloseTo(border, 2);
});

// For 'xl' the long side is 0.9 of 390, or 351, and the short one 351 * 76 / 101, rounded to 264.
test.each([
  ['xl', 351, 264, 8],
  ['collage_xl', 351, 264, 8],
  ['medium', 312, 209, 8],
  ['mini', 234, 234, 8],
  ['collage', 234, 234, 0],
  ['strip', 195, 195, 0],
])('a lying "%s" print is shown %d by %d points large', (format, width, height, margin) => {
  expect(getPhotoStyle(true, format).ContainerStyle).toMatchObject({ width, height, margin });
});

test('a preview keeps the proportions of its print, lying or standing', () => {
  const { ImageStyle } = getPhotoStyle(true, 'xl');
  // The border lies inside the container and is taken off on both sides: 351 - 2 * 6.774.
  expect(ImageStyle.width).toBeCloseTo(337.45, 1);
  expect(getPhotoStyle(false, 'xl').ContainerStyle).toMatchObject({ width: 264, height: 351 });
  expect(getPhotoStyle(false, 'xl', true).ContainerStyle.margin).toBeCloseTo(-6.77, 1);
  expect(getPhotoStyle(true, 'poster')).toEqual({ ContainerStyle: {}, ImageStyle: {} });
});

// 'mini-1' is given before 'mini-0' to show the sorting, and `x` has no format, so it must vanish.
test('the slots of an order are grouped by format, in the order of their ids', () => {
  const mini = { templateId: 'mini' };
  const groups = createTemplatesForPreview({
    'mini-1': mini,
    'xl-0': { templateId: 'xl' },
    'mini-0': mini,
    x: {},
  });
  expect(groups).toEqual({
    mini: [
      { ...mini, pictureOrderPictureId: 'mini-0' },
      { ...mini, pictureOrderPictureId: 'mini-1' },
    ],
    xl: [{ templateId: 'xl', pictureOrderPictureId: 'xl-0' }],
  });
});
