import type { GestureTouchEvent } from 'react-native-gesture-handler';

/** Where the fingers hold the photo: their middle, how far apart they are, and at which angle. */
export interface Grip {
  fingers: number;
  x: number;
  y: number;
  span: number;
  angle: number;
}

export function gripOf({ allTouches }: GestureTouchEvent): Grip | undefined {
  const [one, other = one] = allTouches;
  if (!one || !other) return undefined;
  const [right, down] = [other.x - one.x, other.y - one.y];
  return {
    fingers: Math.min(2, allTouches.length),
    x: one.x + right / 2,
    y: one.y + down / 2,
    span: Math.hypot(right, down) || 1,
    angle: Math.atan2(down, right),
  };
}

/** Half a turn further, the angle of two fingers begins anew. */
export const shortest = (angle: number) => Math.atan2(Math.sin(angle), Math.cos(angle));
