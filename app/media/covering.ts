import type { PictureSize } from '@/platform/pictures/types';

interface Point {
  x: number;
  y: number;
}

const between = (low: number, value: number, high: number) => Math.min(high, Math.max(low, value));

/**
 * The nearest place where a photo that is drawn in this size leaves no gap that it could fill. Places are those of its
 * middle, from the middle of the frame.
 */
export function covering(place: Point, drawn: PictureSize, frame: PictureSize): Point {
  const right = Math.max(0, (drawn.width - frame.width) / 2);
  const down = Math.max(0, (drawn.height - frame.height) / 2);
  return { x: between(-right, place.x, right), y: between(-down, place.y, down) };
}

/** The largest size of these proportions that fits into the room. */
export function fitInto({ width, height }: PictureSize, room: PictureSize): PictureSize {
  const scale = Math.min(room.width / width, room.height / height);
  return { width: width * scale, height: height * scale };
}
