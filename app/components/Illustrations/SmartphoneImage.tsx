/*
 * Draws the outline shared with `ThumbsUpImage`, scaled from 170 units to 72, which brings its
 * line of 7 down to about 3.
 */
import { Drawing, Line } from '@/components/Icons/Drawing';
import { type IllustrationProps, teal } from './illustration';
import { thumbsUp } from './thumbsUp';

export const SmartphoneImage = ({ stroke = teal }: IllustrationProps) => (
  <Drawing width={72} viewBox="-9 -1 170 170">
    <Line d={thumbsUp} stroke={stroke} strokeWidth={7} />
  </Drawing>
);
