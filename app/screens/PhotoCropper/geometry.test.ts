import { cropUnder, inBounds, type Place, type Turn, zoomed } from './geometry';

const photo = { width: 400, height: 200 };
const square = { width: 100, height: 100 };
const atRest = { scale: 1, x: 0, y: 0 };

// A square frame sees 200 pixels each way at rest; half a point is one pixel.
test.each<[string, Partial<Place>, Turn, object]>([
  ['the middle', {}, 0, { x: 100, y: 0, width: 200, height: 200 }],
  ['the left end, though dragged beyond it', { x: 80, y: 30 }, 0, { x: 0, y: 0, width: 200, height: 200 }],
  ['a quarter of it from near', { scale: 2, x: -50, y: 50 }, 0, { x: 200, y: 0, width: 100, height: 100 }],
  ['turned, its upper end', { y: 50 }, 90, { x: 0, y: 0, width: 200, height: 200 }],
  ['upside down, its right end on the left', { x: 50 }, 180, { x: 200, y: 0, width: 200, height: 200 }],
  ['turned back, its upper end', { y: 50 }, 270, { x: 200, y: 0, width: 200, height: 200 }],
])('the crop holds %s', (_, place, turn, crop) => {
  expect(cropUnder({ ...atRest, ...place }, photo, turn, square)).toEqual(crop);
});

test('a frame of other proportions takes its part of a turned photo', () => {
  const frame = { width: 100, height: 150 };
  const place = { scale: 2, x: 1000, y: 1000 };
  // Upright the photo is 200 wide and 400 high; its upper left corner was the lower left one.
  expect(cropUnder(place, photo, 90, frame)).toEqual({ x: 0, y: 100, width: 150, height: 100 });
});

test('what lies under the fingers stays there, up to the edge of the photo', () => {
  const at = { x: 20, y: -10 };
  const under = ({ scale, x, y }: Place) => [(at.x - x) / scale, (at.y - y) / scale];
  const from = { scale: 1.5, x: 12, y: 3 };
  const near = zoomed(from, 1.8, at);
  expect(under(near)).toEqual(under(from).map((value) => expect.closeTo(value)));
  expect(inBounds(zoomed(near, 0.01, at), photo, square).scale).toBe(1);
});
