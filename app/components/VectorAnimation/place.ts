import { valueAt } from './property';
import type { Point, Property, Transform } from './types';

/** Where a group lies in the picture: its origin, and where one step to its right and one down lead. */
export interface Place {
  origin: Point;
  right: Point;
  down: Point;
  opacity: number;
}

export const picture: Place = { origin: [0, 0], right: [1, 0], down: [0, 1], opacity: 1 };

const step = ({ right, down }: Pick<Place, 'right' | 'down'>, [x, y]: Point): Point => [
  right[0] * x + down[0] * y,
  right[1] * x + down[1] * y,
];

export function pointIn(place: Place, point: Point): Point {
  const [x, y] = step(place, point);
  return [place.origin[0] + x, place.origin[1] + y];
}

/** How much larger a line is drawn than the group says. */
export const scaleOf = ({ right, down }: Place) =>
  Math.sqrt(Math.abs(right[0] * down[1] - right[1] * down[0]));

export function placeWithin(parent: Place, transform: Transform, frame: number): Place {
  const read = (property: Property | undefined, absent: number): Point => {
    const [x = absent, y = x] = property ? valueAt(property, frame) : [];
    return [x, y];
  };
  const [width, height] = read(transform.s, 100);
  const angle = (read(transform.r, 0)[0] * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle) / 100, Math.sin(angle) / 100];
  const right = step(parent, [cos * width, sin * width]);
  const down = step(parent, [-sin * height, cos * height]);
  const anchor = step({ right, down }, read(transform.a, 0));
  const position = pointIn(parent, read(transform.p, 0));
  return {
    origin: [position[0] - anchor[0], position[1] - anchor[1]],
    right,
    down,
    opacity: (parent.opacity * read(transform.o, 100)[0]) / 100,
  };
}
