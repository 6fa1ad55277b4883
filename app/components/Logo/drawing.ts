import { circle, line, square } from '@/components/VectorAnimation/shapes';
import type { Outline } from '@/components/VectorAnimation/types';

/**
 * The brand. All of it is one line with round ends, in one colour.
 * The mark lies on a grid of 24, drawn with a line of 2: a print that winks, as the camera does.
 */
export const mark = {
  print: square(12, 12, 18, 5.5),
  smile: line('M7.6 13.4C8.5 15.8 10 17 12 17C14 17 15.5 15.8 16.4 13.4'),
  eye: circle(8.7, 8.9, 3),
  wink: line('M13.8 9.3C14.5 8.2 16.1 8.2 16.8 9.3'),
};

const l = [line('M0 4L0 17C0 18.9 0.9 20 2.6 20')];

/** The name, letter by letter: where it stands, and its lines. It takes 66 by 20, drawn with a line of 2.2. */
export const wordmark: { x: number; lines: Outline[] }[] = [
  { x: 0, lines: [line('M7 4.9C4.3 3.7 2.6 5.2 2.6 8L2.6 20'), line('M0 10L6.2 10')] },
  { x: 7.9, lines: [circle(5, 15, 10)] },
  { x: 20.6, lines: [line('M2.6 5.8L2.6 16.6C2.6 19 4.1 20.3 6.4 19.7'), line('M0 10L6.2 10')] },
  {
    x: 29.3,
    lines: [
      line(
        'M0.1 15L10 15C10 12.2 7.8 10 5 10C2.2 10 0 12.2 0 15C0 17.8 2.2 20 5 20C6.9 20 8.3 19.2 9.2 17.9',
      ),
    ],
  },
  { x: 42.7, lines: l },
  { x: 47.9, lines: l },
  { x: 53.1, lines: [circle(5, 15, 10), line('M10 10L10 17C10 18.9 10.9 20 12.6 20')] },
];
