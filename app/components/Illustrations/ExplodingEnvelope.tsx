/*
 * Draws an envelope with prints and hearts flying out of it, from one table of path props. The
 * table is painted from top to bottom, so moving an entry changes what covers what: the pocket has
 * to follow the prints to hide the corners that reach into it. Coordinates lie on a grid of 160 by
 * 130, and the height follows from the width: 320 wide is 260 high. The key of a part joins path
 * and fill, because the rim and the sheet of a print share one path and differ in their fill.
 */
import { coral, Drawing, Line } from '@/components/Icons/Drawing';
import type { PathProps } from '@/platform/svg/types';
import { teal } from './illustration';

/**
 * For the pocket and the rims of the prints. A rim is a stroke of 5 under a white one of 3 on the
 * same path, which leaves (5 - 3) / 2 = 1 to be seen around the sheet.
 */
const paper = '#E2D5CD';
/**
 * Darker than `paper`, so that the back of the envelope and the folds stand out from the pocket.
 */
const shade = '#CDB8AB';
const mint = '#C3F3E3';
/**
 * Separate from the `yellow` that the Drawing module exports: a change to one does not reach the
 * other.
 */
const yellow = '#F6D880';

/** The open envelope, three prints, the pocket in front of them, and what flies about. */
const parts: PathProps[] = [
  { fill: shade, d: 'M36 76L76.5 45.5Q80 43 83.5 45.5L124 76Z' },
  { fill: shade, d: 'M34 74H126V116H34Z' },
  { fill: paper, stroke: paper, strokeWidth: 5, d: 'M26.6 43.8L57.6 32.5L71.4 70.2L40.4 81.5Z' },
  { fill: 'white', stroke: 'white', strokeWidth: 3, d: 'M26.6 43.8L57.6 32.5L71.4 70.2L40.4 81.5Z' },
  { fill: mint, d: 'M29.3 45L56.4 35.2L66.2 62.2L39.2 72.1Z' },
  { fill: yellow, d: 'M48.4 45a3 3 0 1 0 6 0a3 3 0 1 0 -6 0Z' },
  { fill: teal, d: 'M39.2 72.1L36.4 64.5L41.6 53.4L51.9 58.2L54.8 52.6L64.3 56.8L66.2 62.2Z' },
  { fill: paper, stroke: paper, strokeWidth: 5, d: 'M102.9 31.6L134.1 42.4L121.1 80.4L89.9 69.6Z' },
  { fill: 'white', stroke: 'white', strokeWidth: 3, d: 'M102.9 31.6L134.1 42.4L121.1 80.4L89.9 69.6Z' },
  { fill: yellow, d: 'M104.2 34.3L131.5 43.7L122.1 70.9L94.9 61.5Z' },
  { fill: 'white', d: 'M118.4 48.1a3 3 0 1 0 6 0a3 3 0 1 0 -6 0Z' },
  { fill: coral, d: 'M94.9 61.5L97.5 53.9L108.5 48.5L113.5 58.8L119.2 56.2L124 65.5L122.1 70.9Z' },
  { fill: paper, stroke: paper, strokeWidth: 5, d: 'M63.7 23.6L100.7 25.5L98.3 70.4L61.3 68.5Z' },
  { fill: 'white', stroke: 'white', strokeWidth: 3, d: 'M63.7 23.6L100.7 25.5L98.3 70.4L61.3 68.5Z' },
  { fill: teal, d: 'M66.1 26.2L98 27.9L96.4 59.8L64.4 58.1Z' },
  {
    fill: 'white',
    d: 'M80.7 52.5C74.5 48 71.1 44.2 71.4 39.8C71.6 36.2 74.3 34.1 76.9 34.3C79.1 34.4 80.6 35.7 81.5 37.5C82.6 35.8 84.3 34.7 86.4 34.8C89 34.9 91.5 37.2 91.3 40.8C91.1 45.2 87.3 48.6 80.7 52.5Z',
  },
  { fill: paper, d: 'M34 76L76 103Q80 105.5 84 103L126 76V118A6 6 0 0 1 120 124H40A6 6 0 0 1 34 118Z' },
  { stroke: shade, strokeWidth: 2, d: 'M37 122L68 99M123 122L92 99' },
  {
    fill: coral,
    d: 'M23.8 41.6C19 40.3 16.1 38.8 15.2 36C14.5 33.8 15.6 31.9 17.2 31.4C18.6 31 19.8 31.4 20.8 32.3C21.1 31 21.8 29.9 23.2 29.5C24.8 28.9 26.8 29.8 27.5 32C28.4 34.7 26.9 37.7 23.8 41.6Z',
  },
  {
    fill: coral,
    d: 'M139.1 32.5C135.4 28.1 133.5 24.8 134.5 21.6C135.2 19 137.5 18 139.4 18.5C141 19 141.9 20.2 142.2 21.7C143.3 20.6 144.7 20 146.3 20.5C148.2 21 149.6 23.2 148.9 25.8C148 28.9 144.6 30.8 139.1 32.5Z',
  },
  {
    fill: teal,
    d: 'M61.3 17C58.8 14.6 57.5 12.8 57.8 10.8C58.1 9.2 59.4 8.4 60.6 8.6C61.6 8.8 62.2 9.5 62.5 10.3C63.1 9.6 63.9 9.2 64.8 9.4C66 9.6 67 10.8 66.7 12.4C66.3 14.3 64.5 15.6 61.3 17Z',
  },
  { stroke: teal, strokeWidth: 3, d: 'M14 56L21 58M30 14L34 20M104 8L102 14M146 50L139 53' },
  { stroke: yellow, strokeWidth: 3, d: 'M12 80L20 78M124 12L120 18M148 78L140 76' },
];

/** Prints burst out of an envelope: the picture of inviting friends. */
export const ExplodingEnvelope = ({ width }: { width: number }) => (
  <Drawing width={width} height={(width * 130) / 160} viewBox="0 0 160 130">
    {parts.map((part) => (
      <Line key={part.d + part.fill} {...part} />
    ))}
  </Drawing>
);
