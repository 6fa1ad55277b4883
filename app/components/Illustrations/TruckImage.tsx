/*
 * Draws a delivery truck with a heart on its side as one path in one colour. The lines of the body
 * break off at the wheels, from x 11 to 25 and from 49 to 63; drawn through, they would cross
 * them.
 */
import { Drawing, Line } from '@/components/Icons/Drawing';
import { type IllustrationProps, teal } from './illustration';

export const TruckImage = ({ stroke = teal }: IllustrationProps) => (
  <Drawing width={72}>
    <Line
      d="M11 54H9A5 5 0 0 1 4 49V21A5 5 0 0 1 9 16H38A5 5 0 0 1 43 21V54H25M43 28H54A6 6 0 0 1 58.8 30.4L66.6 41.5A7 7 0 0 1 68 45.7V50A4 4 0 0 1 64 54H63M49 54H43M11 54a7 7 0 1 0 14 0a7 7 0 1 0-14 0ZM49 54a7 7 0 1 0 14 0a7 7 0 1 0-14 0ZM50 41H60M23.5 42C17.6 38.1 13.5 34.4 13.5 29.8C13.5 26.6 15.8 24.3 18.6 24.3C20.6 24.3 22.5 25.4 23.5 27.2C24.5 25.4 26.4 24.3 28.4 24.3C31.2 24.3 33.5 26.6 33.5 29.8C33.5 34.4 29.4 38.1 23.5 42Z"
      stroke={stroke}
      strokeWidth={3}
    />
  </Drawing>
);
