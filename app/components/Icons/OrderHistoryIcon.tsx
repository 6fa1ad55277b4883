/*
 * Draws a sheet of paper with its top right corner folded and three lines of writing, the last one
 * shorter.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const OrderHistoryIcon = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing width={28} style={style}>
    <Line
      d="M16.5 3.5H8.5A2.5 2.5 0 0 0 6 6V22A2.5 2.5 0 0 0 8.5 24.5H19.5A2.5 2.5 0 0 0 22 22V9ZM16.5 3.5V7.5A1.5 1.5 0 0 0 18 9H22M10 13.5H18M10 17H18M10 20.5H14.5"
      stroke={stroke}
      strokeWidth={1}
    />
  </Drawing>
);
