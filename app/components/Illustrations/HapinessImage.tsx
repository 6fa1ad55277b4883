/*
 * Draws two smiling figures with raised arms as a single path, so one colour serves for all of it.
 * The eyes are lines of .01, which are seen only through the stroke's width of 3.
 */
import { Drawing, Line } from '@/components/Icons/Drawing';
import { type IllustrationProps, teal } from './illustration';

export const HapinessImage = ({ stroke = teal }: IllustrationProps) => (
  <Drawing width={72}>
    <Line
      d="M11 32a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0-19 0ZM42 32a9.5 9.5 0 1 0 19 0a9.5 9.5 0 1 0-19 0ZM4 16C3 32 5 45 11 52V68M30 68V52C35 45 36 32 36 17C36 32 37 45 42 52V68M61 68V52C67 45 69 32 68 16M36 4V8.5M27 6L29.3 10M45 6L42.7 10M16.5 33.5C18 37 23 37 24.5 33.5M47.5 33.5C49 37 54 37 55.5 33.5M17.5 29.5h.01M23.5 29.5h.01M48.5 29.5h.01M54.5 29.5h.01M14 8V14M11 11H17M58 8V14M55 11H61"
      stroke={stroke}
      strokeWidth={3}
    />
  </Drawing>
);
