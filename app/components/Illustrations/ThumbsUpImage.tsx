/*
 * Draws the outline shared with `SmartphoneImage` at half opacity, above a faint shadow that stays
 * black whatever `stroke` is.
 */
import { Drawing, Line, Shape } from '@/components/Icons/Drawing';
import { type IllustrationProps, teal } from './illustration';
import { thumbsUp } from './thumbsUp';

export const ThumbsUpImage = ({ stroke = teal }: IllustrationProps) => (
  <Drawing width={146} height={178}>
    <Shape d="M6 174a46.5 4 0 1 0 93 0a46.5 4 0 1 0-93 0Z" fill="black" opacity={0.05} />
    <Line d={thumbsUp} stroke={stroke} strokeWidth={7} opacity={0.5} />
  </Drawing>
);
