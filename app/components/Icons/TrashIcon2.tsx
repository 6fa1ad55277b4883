/*
 * Draws a small bin with a lid and handle but nothing on its body. The 14 points are a default
 * that the caller's style can replace.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const TrashIcon2 = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing viewBox="0 0 14 14" style={[{ width: 14, height: 14 }, style]}>
    <Line
      d="M1.5 3.8H12.5M2.9 3.8L3.4 11.1A1.5 1.5 0 0 0 4.9 12.5H9.1A1.5 1.5 0 0 0 10.6 11.1L11.1 3.8M5 3.8V2.7A1.2 1.2 0 0 1 6.2 1.5H7.8A1.2 1.2 0 0 1 9 2.7V3.8"
      stroke={stroke}
      strokeWidth={1}
    />
  </Drawing>
);
