import { covering } from '@/media/covering';
import type { PictureChanges, PictureSize } from '@/platform/pictures/types';

export type Turn = 0 | 90 | 180 | 270;

/** Where the photo lies under the frame: its middle, in points from that of the frame. */
export interface Place {
  /** 1 when it just fills the frame. */
  scale: number;
  x: number;
  y: number;
}

export const CLOSEST = 5;

const between = (low: number, value: number, high: number) => Math.min(high, Math.max(low, value));

export const turned = ({ width, height }: PictureSize, turn: Turn): PictureSize =>
  turn % 180 === 0 ? { width, height } : { width: height, height: width };

/** Points for each pixel of a photo that just fills the frame. */
export const fillingScale = (photo: PictureSize, frame: PictureSize) =>
  Math.max(frame.width / photo.width, frame.height / photo.height);

/** The nearest place where the photo covers the whole frame. `photo` is turned already. */
export function inBounds(place: Place, photo: PictureSize, frame: PictureSize): Place {
  const scale = between(1, place.scale, CLOSEST);
  const points = fillingScale(photo, frame) * scale;
  const drawn = { width: photo.width * points, height: photo.height * points };
  return { scale, ...covering(place, drawn, frame) };
}

/** Zooms so that what lies under this point stays there. */
export function zoomed(place: Place, zoom: number, at: { x: number; y: number }): Place {
  const scale = between(1, place.scale * zoom, CLOSEST);
  const ratio = scale / place.scale;
  return { scale, x: at.x - (at.x - place.x) * ratio, y: at.y - (at.y - place.y) * ratio };
}

/** The part of the upright photo that lies under the frame. */
export function cropUnder(
  place: Place,
  photo: PictureSize,
  turn: Turn,
  frame: PictureSize,
): NonNullable<PictureChanges['crop']> {
  const seen = turned(photo, turn);
  const { scale, x, y } = inBounds(place, seen, frame);
  const points = fillingScale(seen, frame) * scale;
  const width = between(1, Math.round(frame.width / points), seen.width);
  const height = between(1, Math.round(frame.height / points), seen.height);
  const left = between(0, Math.round((seen.width - width) / 2 - x / points), seen.width - width);
  const top = between(0, Math.round((seen.height - height) / 2 - y / points), seen.height - height);
  const right = seen.width - left - width;
  const bottom = seen.height - top - height;
  const [cropX, cropY] = { 0: [left, top], 90: [top, right], 180: [right, bottom], 270: [bottom, left] }[
    turn
  ] as [number, number];
  return { x: cropX, y: cropY, ...turned({ width, height }, turn) };
}
