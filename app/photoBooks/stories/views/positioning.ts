import { degToRad, radToDeg } from '@/core/angles';
import type { PictureSize } from '@/platform/pictures/types';
import type { ImagePosition } from '../../photoBooks/types';

/** How near to a line a photo jumps to it: in points, and in degrees. */
const REACH = 3;
const REACH_OF_TURN = 5;

export interface Frame {
  /** Of the frame, in points. */
  size: PictureSize;
  /** Of the photo, in pixels. */
  photo: PictureSize;
  /** Units of the layout for each point. */
  ratio: number;
}

type Place = Pick<ImagePosition, 'x' | 'y' | 'scale' | 'r'>;

/** Where a photo is held by lines: the middle and edges of the frame, and right angles. */
export type Snap = 'width' | 'height' | 'left' | 'right' | 'top' | 'bottom' | 'rotate';

const isSame = (one: number, other: number) => Math.abs(one - other) < 1e-9 * Math.max(1, Math.abs(other));

const quarters = (r: number) => radToDeg(r) / 90;
const isUpright = (r: number) => isSame(quarters(r), Math.round(quarters(r)));

/** The whole photo within the frame, or the frame filled by it. */
function scaleOf({ size, photo, ratio }: Frame, which: 'fit' | 'fill'): number {
  const scales = [size.width / photo.width, size.height / photo.height];
  return (which === 'fit' ? Math.min(...scales) : Math.max(...scales)) * ratio;
}

export const fitScale = (frame: Frame) => scaleOf(frame, 'fit');
export const fillScale = (frame: Frame) => scaleOf(frame, 'fill');

type Line = [at: number, snap?: Snap];

/** An edge of the photo comes to lie on the frame's when it is off the middle by half of what they differ. */
function snapAlong(offset: number, difference: number, [middle, start, end]: [Snap, Snap, Snap]): Line {
  if (Math.abs(offset) <= REACH) return [0, middle];
  const edge = (Math.sign(offset) * Math.abs(difference)) / 2;
  if (Math.abs(offset - edge) > REACH) return [offset];
  return [edge, edge * difference > 0 ? start : end];
}

/** Right angles hold a photo that has been turned past them by a little. */
export function snapTurn(r: number): Line {
  const degrees = radToDeg(r);
  const beyond = degrees % 90;
  return Math.abs(beyond) > REACH_OF_TURN ? [r] : [degToRad((degrees % 360) - beyond), 'rotate'];
}

/** Where the photo comes to lie when the fingers have it at `place`, and what holds it there. */
export function snapped(place: Place, { size, photo, ratio }: Frame): { place: Place; snaps: Snap[] } {
  const [r, turn] = snapTurn(place.r);
  const scale = place.scale / ratio;
  const isOnItsSide = Math.round(quarters(r)) % 2 !== 0;
  const [width, height] = isOnItsSide ? [photo.height, photo.width] : [photo.width, photo.height];
  // The edges of a photo that stands askew meet none of the frame's.
  const differences = isUpright(r)
    ? [width * scale - size.width, height * scale - size.height]
    : [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  const [x, across] = snapAlong(place.x / ratio, differences[0]!, ['width', 'left', 'right']);
  const [y, down] = snapAlong(place.y / ratio, differences[1]!, ['height', 'top', 'bottom']);
  return {
    place: { ...place, r, x: x * ratio, y: y * ratio },
    snaps: [across, down, turn].filter((snap) => snap !== undefined),
  };
}

/** Two taps fill the frame; when it is filled, with the photo in its middle, they show the whole photo. */
export function afterTwoTaps({ x, y, scale }: Place, frame: Frame): Place {
  const isFilled = x === 0 && y === 0 && isSame(scale, fillScale(frame));
  return { x: 0, y: 0, r: 0, scale: isFilled ? fitScale(frame) : fillScale(frame) };
}
