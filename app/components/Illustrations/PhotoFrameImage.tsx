/*
 * Draws a hanging picture frame with a half sun over the horizon, all in one path and one colour,
 * teal unless `stroke` is given.
 */
import { Drawing, Line } from '@/components/Icons/Drawing';
import { type IllustrationProps, teal } from './illustration';

export const PhotoFrameImage = ({ stroke = teal }: IllustrationProps) => (
  <Drawing width={72}>
    <Line
      d="M14 25H58A6 6 0 0 1 64 31V61A6 6 0 0 1 58 67H14A6 6 0 0 1 8 61V31A6 6 0 0 1 14 25ZM18 25L34.6 8.6Q36 7.2 37.4 8.6L54 25M36 4V7M16 54H56M26 54A10 10 0 0 1 46 54M36 37V39M22.5 42.5L24 44M49.5 42.5L48 44M28 60H44"
      stroke={stroke}
      strokeWidth={3}
    />
  </Drawing>
);
