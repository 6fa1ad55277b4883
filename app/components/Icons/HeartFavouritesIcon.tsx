/*
 * Draws the shared heart at twice its size, 20 points for 10.
 */
import { coral, Drawing, Shape } from './Drawing';
import { heart } from './HeartSmall';

export const HeartFavouritesIcon = () => (
  <Drawing width={20} viewBox="0 0 10 10">
    <Shape d={heart} fill={coral} />
  </Drawing>
);
