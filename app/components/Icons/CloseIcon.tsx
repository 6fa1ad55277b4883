/*
 * Draws a cross of two lines, 24 points wide whatever the style says.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const CloseIcon = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing width={24} style={style}>
    <Line d="M5 5L19 19M19 5L5 19" stroke={stroke} strokeWidth={1.5} />
  </Drawing>
);
