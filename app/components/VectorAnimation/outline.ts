/*
 * Gives an outline at a frame as corners with Bézier handles, the one form that `written` draws.
 * Ellipses and boxes both go through `roundedBox`; a free path is returned as it stands, whatever
 * the frame, and is still the source's own object.
 */
import { valueAt } from './property';
import type { Bezier, Outline, Point } from './types';

/** Handle length that makes a quarter circle of a curve. */
const QUARTER = 0.5523;

type Corner = [x: number, y: number, beforeX: number, beforeY: number, afterX: number, afterY: number];

/** Clockwise from the top: each corner with the handles before and after it. */
function roundedBox([x, y]: Point, [width, height]: Point, [across, down]: Point): Bezier {
  const [right, bottom] = [width / 2, height / 2];
  const [inX, inY] = [right - across, bottom - down];
  const [hx, hy] = [across * QUARTER, down * QUARTER];
  // Curves run between the two corners of a pair; the straight sides between pairs have zero
  // handles. For a circle 10 wide `inX` is 0, so both top corners meet at 0 -5, with handles 2.76
  // long.
  const corners: Corner[] = [
    [inX, -bottom, 0, 0, hx, 0],
    [right, -inY, 0, -hy, 0, 0],
    [right, inY, 0, 0, 0, hy],
    [inX, bottom, hx, 0, 0, 0],
    [-inX, bottom, 0, 0, -hx, 0],
    [-right, inY, 0, hy, 0, 0],
    [-right, -inY, 0, 0, 0, -hy],
    [-inX, -bottom, -hx, 0, 0, 0],
  ];
  return {
    v: corners.map(([cornerX, cornerY]) => [x + cornerX, y + cornerY]),
    i: corners.map((corner) => [corner[2], corner[3]]),
    o: corners.map((corner) => [corner[4], corner[5]]),
    c: true,
  };
}

export function outlineAt(shape: Outline, frame: number): Bezier {
  if (shape.ty === 'sh') return shape.ks.k;
  const [centre, size] = [valueAt(shape.p, frame) as Point, valueAt(shape.s, frame) as Point];
  // An ellipse is a box whose corner radii are half its sides.
  if (shape.ty === 'el') return roundedBox(centre, size, [size[0] / 2, size[1] / 2]);
  const [radius = 0] = valueAt(shape.r, frame);
  return roundedBox(centre, size, [radius, radius]);
}
