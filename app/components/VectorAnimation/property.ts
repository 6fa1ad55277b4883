/*
 * Reads a property at a frame, as a list even for a single number. `valueAt` finds the keyframes
 * on either side, `between` mixes their values, and `ease` bends the time between them when the
 * earlier key has handles.
 */
import type { Handle, Keyframe, Property } from './types';

const curve = (t: number, first: number, second: number) =>
  3 * (1 - t) ** 2 * t * first + 3 * (1 - t) * t ** 2 * second + t ** 3;

function ease(share: number, leave: Handle, arrive: Handle): number {
  // Halves the range twelve times, down to 1/4096, to find where the curve's x equals `share`, and
  // returns its y there. This needs an x that rises throughout, as it does with handles from 0 to
  // 1. With the test's handles a share of 0.25 gives about 0.1.
  let low = 0;
  let high = 1;
  for (let step = 0; step < 12; step++) {
    const middle = (low + high) / 2;
    if (curve(middle, leave.x, arrive.x) < share) low = middle;
    else high = middle;
  }
  return curve((low + high) / 2, leave.y, arrive.y);
}

function between(from: Keyframe, to: Keyframe, frame: number): number[] {
  const time = (frame - from.t) / (to.t - from.t);
  const share = from.o && from.i ? ease(time, from.o, from.i) : time;
  return from.s.map((value, index) => value + ((to.s[index] ?? value) - value) * share);
}

export function valueAt(property: Property, frame: number): number[] {
  if (property.a !== 1) return [property.k].flat();
  const next = property.k.findIndex(({ t }) => t > frame);
  // The two ways of indexing differ on purpose. Before the first key `next` is 0, and [-1] finds
  // nothing, so the first value holds. After the last key `next` is -1: `at` wraps to the last key
  // while [-2] finds nothing, so the last value holds. Without keys the result is empty.
  const [from, to] = [property.k[next - 1], property.k.at(next)];
  if (!to) return [];
  return from ? between(from, to, frame) : to.s;
}
