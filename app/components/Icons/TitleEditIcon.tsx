/*
 * Draws a slanted pencil, in teal unless a stroke is given. A size in the caller's style replaces
 * the 25 points.
 */
import { Drawing, Line, teal } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const TitleEditIcon = ({ stroke = teal, style }: StrokeIconProps) => (
  <Drawing viewBox="0 0 14 14" style={[{ width: 25, height: 25 }, style]}>
    <Line
      d="M1.5 12.5L2.2 9.3L9.4 2.1Q10.2 1.3 11 2.1L11.9 3Q12.7 3.8 11.9 4.6L4.7 11.8ZM8 3.5L10.5 6"
      stroke={stroke}
      strokeWidth={1}
    />
  </Drawing>
);
