/*
 * Turns animation data into the SVG paths of one frame. `drawFrame` places each layer in the
 * picture, `drawGroup` works down through nested groups, each placed within its parent, and
 * `written` turns an outline into path commands. Since points come out in the picture's
 * coordinates, line widths have to be scaled separately.
 */
import type { PathProps } from '@/platform/svg/types';
import { outlineAt } from './outline';
import { type Place, picture, placeWithin, pointIn, scaleOf } from './place';
import { valueAt } from './property';
import type { AnimationData, Bezier, Group, Point, Property } from './types';

/** Every point is moved to its place in the picture, so that a drawn path needs no transform of its own. */
function written({ v, i, o, c: closed }: Bezier, place: Place): string {
  // Handles are relative to their corner: corner 10 0 with handle 5 0 gives 15 0, which is then
  // placed and rounded to hundredths.
  const point = (corner: number, handles?: Point[]) => {
    const [x, y] = v[corner]!;
    const [dx, dy] = handles?.[corner] ?? [0, 0];
    return pointIn(place, [x + dx, y + dy])
      .map((number) => Math.round(number * 100) / 100)
      .join(' ');
  };
  const curve = (from: number, to: number) => `C${point(from, o)} ${point(to, i)} ${point(to)}`;
  const curves = v.slice(1).map((_, index) => curve(index, index + 1));
  // `Z` alone would close with a straight line, so the curve back to the first corner is drawn
  // before it.
  if (closed) curves.push(curve(v.length - 1, 0), 'Z');
  return `M${point(0)}${curves.join('')}`;
}

/**
 * Colours are shares from 0 to 1: [1, 0.5, 0] becomes rgba(255,128,0,1), alpha being 1 when
 * absent.
 */
function colorAt(property: Property, frame: number): string {
  const [red = 0, green = 0, blue = 0, alpha = 1] = valueAt(property, frame);
  return `rgba(${[red, green, blue].map((share) => Math.round(share * 255)).join(',')},${alpha})`;
}

function drawGroup({ it }: Group, parent: Place, frame: number): PathProps[] {
  // Looked up before the loop, because the other items need the place wherever the transform
  // stands among them.
  const transform = it.find((item) => item.ty === 'tr');
  const place = transform ? placeWithin(parent, transform, frame) : parent;
  // All outlines directly in a group join in this one path and share its paint; of two fills the
  // later wins.
  const path: PathProps = { d: '', fill: 'none', opacity: place.opacity };
  const inner: PathProps[] = [];
  for (const item of it) {
    if (item.ty === 'gr') inner.push(...drawGroup(item, place, frame));
    else if (item.ty === 'fl') path.fill = colorAt(item.c, frame);
    else if (item.ty === 'st') {
      path.stroke = colorAt(item.c, frame);
      // In a group drawn at 200 percent, a width of 4 becomes 8.
      path.strokeWidth = (valueAt(item.w, frame)[0] ?? 0) * scaleOf(place);
    } else if (item.ty !== 'tr') path.d += written(outlineAt(item, frame), place);
  }
  // The final `reverse` turns the whole list around, so a group's own path, last here, is drawn
  // beneath its inner groups, and the first layer ends on top.
  return path.d ? [...inner, path] : inner;
}

/** The paths of one frame, the lowest first. */
export const drawFrame = ({ layers }: AnimationData, frame: number): PathProps[] =>
  layers
    .flatMap(({ ks, shapes }) => {
      const place = placeWithin(picture, ks, frame);
      return shapes.flatMap((group) => drawGroup(group, place, frame));
    })
    .reverse();
