/*
 * Checks the geometry of photos in places with numbers that can be worked out by hand: how a photo
 * is scaled and shifted, how positions convert between two layouts, and where a place lands in a
 * view.
 */
import {
  calculateImagePosition,
  calculateRelativePosition,
  convertMobilePortraitToPdfSquarePosition,
  convertPdfSquareToMobilePortraitPosition,
  defaultImagePosition,
  fitImageInTemplate,
} from './geometry';
import type { LayoutTemplate, TemplateElement } from './types';

const place = (width: number, height: number): TemplateElement => ({
  id: 'image-01',
  type: 'image',
  position: { top: 10, left: 20, width, height },
});

// The photo is 4000 wide and 3000 high; both functions take the height before the width. In the
// standing place the ratios are 300 / 4000 = 0.075 and 400 / 3000, about 0.133: the larger fills
// the place, the smaller shows the whole photo.
test.each([
  ['of its own shape', 400, 300, 0.1, 0.1],
  ['standing', 300, 400, 400 / 3000, 0.075],
])('a lying photo fills a place %s, or is seen as a whole in it', (_, width, height, fills, fits) => {
  expect(defaultImagePosition(3000, 4000, place(width, height))).toEqual({ x: 0, y: 0, r: 0, scale: fills });
  expect(fitImageInTemplate(place(width, height), 3000, 4000)).toEqual({ x: 0, y: 0, r: 0, scale: fits });
});

test('a place without a size takes no photo', () => {
  expect(() => defaultImagePosition(1, 1, place(0, 10))).toThrow('Invalid template');
});

// The right half is 2000 wide in a place of 400, so the scale is 0.2. Its middle lies 1000 to the
// right of the photo's middle, hence x = -1000 * 0.2 = -200. For the turned photo, the crop is
// measured after the turn: 3000 wide, 4000 high.
test.each([
  ['the whole photo', { x: 0, y: 0, width: 4000, height: 3000 }, 0, { x: 0, y: 0, scale: 0.1, r: 0 }],
  ['its right half', { x: 2000, y: 0, width: 2000, height: 3000 }, 0, { x: -200, y: 0, scale: 0.2, r: 0 }],
  ['one turned by a quarter', { x: 0, y: 0, width: 3000, height: 4000 }, 90, { x: 0, y: 0, r: Math.PI / 2 }],
])('a crop of %s is shown exactly', (_, crop, rotation, expected) => {
  const position = calculateImagePosition(place(400, 300), crop, 3000, 4000, rotation);
  expect(position.x).toBeCloseTo(expected.x);
  // The turned case names no scale; spreading `false` then adds nothing to compare.
  expect(position).toMatchObject({ r: expected.r, ...('scale' in expected && { scale: expected.scale }) });
});

test('a position comes back the same from the units of the older engine, without the size of the photo', () => {
  // The place is 400 wide in one layout and 100 in the other, but equally high. Still y goes from
  // 8 to 2, so the widths alone give the factor of 1/4, also for x and the scale. The angle stays.
  const layout = (width: number) => ({ id: 'a', width: 850, height: 850, elements: [place(width, 100)] });
  const template = { 'pdf-square': layout(400), 'mobile-portrait': layout(100) } as LayoutTemplate;
  const position = { x: 40, y: 8, r: 1, scale: 0.2 };
  const portrait = convertPdfSquareToMobilePortraitPosition(
    { ...position, width: 9, height: 9 },
    template,
    'image-01',
  );
  expect(portrait).toEqual({ x: 10, y: 2, r: 1, scale: 0.05 });
  expect(convertMobilePortraitToPdfSquarePosition(portrait, template, 'image-01')).toEqual(position);
  expect(() => convertPdfSquareToMobilePortraitPosition(position, template, 'image-02')).toThrow();
});

test.each([1, 2] as const)('places are drawn on %i page(s) across the view', (pages) => {
  const view = { width: 850, height: 425, pages };
  const layout = { id: '', width: 850, height: 850, elements: [] };
  // The view is half as high as the layout, so top goes from 10 to 5 and height from 300 to 150.
  // Across two pages, left is 10 and width 200; times `pages` they give the same 20 and 400 as on
  // one.
  const { left, top, width, height } = calculateRelativePosition(place(400, 300), { layout, view });
  expect([left * pages, width * pages, top, height]).toEqual([20, 400, 5, 150]);
});
