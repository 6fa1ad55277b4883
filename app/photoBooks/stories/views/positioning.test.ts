import { degToRad, radToDeg } from '@/core/angles';
import { afterTwoTaps, type Frame, snapped, snapTurn } from './positioning';

/** Twice as wide as its frame when it fills it. */
const frame: Frame = {
  size: { width: 100, height: 100 },
  photo: { width: 2000, height: 1000 },
  ratio: 5,
};
const filling = { x: 0, y: 0, r: 0, scale: 0.5 };

test.each<[string, Partial<typeof filling>, Partial<typeof filling>, string[]]>([
  ['near the middle', { x: 14, y: -15 }, { x: 0, y: 0 }, ['width', 'height', 'rotate']],
  ['beyond reach of any line', { x: 16, y: 100 }, { x: 16, y: 100 }, ['rotate']],
  ['its left edge near the frame’s', { x: 240 }, { x: 250 }, ['left', 'height', 'rotate']],
  ['its right edge near the frame’s', { x: -262 }, { x: -250 }, ['right', 'height', 'rotate']],
  ['askew', { x: 240, r: 0.7 }, { x: 240, r: 0.7 }, ['height']],
  ['on its side', { x: 3, y: 252, r: -Math.PI / 2 }, { x: 0, y: 250 }, ['width', 'top', 'rotate']],
])('a photo %s', (_where, place, expected, snaps) => {
  const result = snapped({ ...filling, ...place }, frame);
  expect(result.place).toEqual({ ...filling, ...place, ...expected });
  expect(result.snaps).toEqual(snaps);
});

test.each([
  [3, 0],
  [-5, 0],
  [93, 90],
  [87, 87],
  [-92, -90],
  [-88, -88],
  [362, 0],
  [274, 270],
])('a photo turned by %i degrees stands at %i', (turned, stands) => {
  expect(radToDeg(snapTurn(degToRad(turned))[0])).toBeCloseTo(stands);
});

test('two taps fill the frame, show the whole photo, and fill it again after a drag', () => {
  const pinched = { x: 10, y: 0, r: 1, scale: 0.7 };
  const whole = { ...filling, scale: 0.25 };
  expect(afterTwoTaps(pinched, frame)).toEqual(filling);
  expect(afterTwoTaps(filling, frame)).toEqual(whole);
  expect(afterTwoTaps(whole, frame)).toEqual(filling);
  expect(afterTwoTaps({ ...filling, x: 20 }, frame)).toEqual(filling);
});
