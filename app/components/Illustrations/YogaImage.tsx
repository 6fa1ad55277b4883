/*
 * Draws a person in a yoga pose on a line of ground, as one path in one colour. The eyes are lines
 * of .01 that are seen only through the stroke's width.
 */
import { Drawing, Line } from '@/components/Icons/Drawing';
import { type IllustrationProps, teal } from './illustration';

export const YogaImage = ({ stroke = teal }: IllustrationProps) => (
  <Drawing width={72}>
    <Line
      d="M44 13.5a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0-19 0ZM49.5 15C51 18.5 56 18.5 57.5 15M50.5 11h.01M56.5 11h.01M51.5 29C50 35.5 47 40 43.5 43.5L44.3 62.5H47.5Q51 67 47 67H37.5L35.7 49.5C26 50.5 15 46.5 6.5 37.5Q4 34.5 6.5 32.3Q9 30.5 11.5 32.5C18 38 26 40 32.5 38.5C36.5 35 39.5 31 42 26M40.8 28.5C32 29 22 26 14 19M43.5 24.5C36 22.5 29 18 24 11M24 67H60"
      stroke={stroke}
      strokeWidth={3}
    />
  </Drawing>
);
