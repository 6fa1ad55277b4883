import type { Bezier, Group, Outline, Paint, Point, Property, Transform } from './types';

/** Short words to write animation data with. */

export const circle = (x: number, y: number, width: number, height = width): Outline => ({
  ty: 'el',
  p: { k: [x, y] },
  s: { k: [width, height] },
});

export const square = (x: number, y: number, side: number, radius: number): Outline => ({
  ty: 'rc',
  p: { k: [x, y] },
  s: { k: [side, side] },
  r: { k: radius },
});

/** One open or closed line of absolute M, L, C and Z. */
export function line(d: string): Outline {
  const bezier: Bezier = { v: [], i: [], o: [], c: d.endsWith('Z') };
  for (const [, numbers = ''] of d.matchAll(/[MLC]([^MLCZ]+)/g)) {
    const values = numbers.trim().split(' ').map(Number);
    const corner = values.slice(-2) as Point;
    const last = bezier.v.at(-1);
    const [leaveX, leaveY, arriveX, arriveY] = values.length === 6 ? values : [];
    if (last && leaveX !== undefined) bezier.o.splice(-1, 1, [leaveX - last[0], leaveY! - last[1]]);
    bezier.i.push(arriveX === undefined ? [0, 0] : [arriveX - corner[0], arriveY! - corner[1]]);
    bezier.o.push([0, 0]);
    bezier.v.push(corner);
  }
  return { ty: 'sh', ks: { k: bezier } };
}

export const fill = (color: number[]): Paint => ({ ty: 'fl', c: { k: color } });
export const stroke = (color: number[], width: number): Paint => ({
  ty: 'st',
  c: { k: color },
  w: { k: width },
});

export const group = (...it: Group['it']): Group => ({ ty: 'gr', it });
export const placed = (transform: Transform): { ty: 'tr' } & Transform => ({ ty: 'tr', ...transform });

/** Values over time, as [frame, value...], each with a soft start and a soft landing. */
export const moving = (...frames: [frame: number, ...value: number[]][]): Property => ({
  a: 1,
  k: frames.map(([t, ...s]) => ({ t, s, o: { x: 0.4, y: 0 }, i: { x: 0.3, y: 1 } })),
});
