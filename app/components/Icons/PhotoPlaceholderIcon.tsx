/*
 * Draws a framed picture with a hill and a sun. At the default 25 points the grid of 80 makes the
 * lines about 0.6 points wide.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const PhotoPlaceholderIcon = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing viewBox="0 0 80 80" style={[{ width: 25, height: 25 }, style]}>
    <Line
      d="M29 10H51A19 19 0 0 1 70 29V51A19 19 0 0 1 51 70H29A19 19 0 0 1 10 51V29A19 19 0 0 1 29 10ZM70 49L55.5 34.5Q51 30 46.5 34.5L14.5 62.5M21 28a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z"
      stroke={stroke || 'black'}
      strokeWidth={2}
    />
  </Drawing>
);
