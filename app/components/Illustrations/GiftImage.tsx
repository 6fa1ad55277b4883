/*
 * Draws a gift box with a tilted lid and a bow, and a speech bubble with a heart. The outlines are
 * a single path; the heart is a shape of its own because it is filled, but it takes the same
 * colour, so `stroke` recolours the whole picture.
 */
import { Drawing, Line, Shape } from '@/components/Icons/Drawing';
import { type IllustrationProps, teal } from './illustration';

export const GiftImage = ({ stroke = teal }: IllustrationProps) => (
  <Drawing width={72}>
    <Line
      d="M7 44H41V60A7 7 0 0 1 34 67H14A7 7 0 0 1 7 60ZM24 44V67M5.3 32.5L40.3 26.3A2 2 0 0 1 42.6 27.9L43.4 32.3A2 2 0 0 1 41.8 34.6L6.8 40.8A2 2 0 0 1 4.5 39.2L3.7 34.8A2 2 0 0 1 5.3 32.5ZM22 29C17 27 11 22 13 18C15.5 14 20 20 22 29C22 20 23 13 27.5 14.5C32 16.5 27 25 22 29M50 5H62A7 7 0 0 1 69 12V18A7 7 0 0 1 62 25H56L49.5 31V25A6.5 6.5 0 0 1 43 18.5V12A7 7 0 0 1 50 5Z"
      stroke={stroke}
      strokeWidth={3}
    />
    <Shape
      d="M56 20C53 18 51 16.2 51 13.9C51 12.3 52.2 11.2 53.6 11.2C54.6 11.2 55.5 11.7 56 12.6C56.5 11.7 57.4 11.2 58.4 11.2C59.8 11.2 61 12.3 61 13.9C61 16.2 59 18 56 20Z"
      fill={stroke}
    />
  </Drawing>
);
