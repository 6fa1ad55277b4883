/*
 * Draws a bare tick as one bent line, 24 points wide whatever the style says.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const CheckmarkIcon = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing width={24} style={style}>
    <Line d="M4.8 12.8L9.8 17.7L19.4 6.9" stroke={stroke} strokeWidth={2} />
  </Drawing>
);
