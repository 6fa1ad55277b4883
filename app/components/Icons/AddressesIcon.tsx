/*
 * Draws three rows, each a dot and a line; the dots are tiny crosses with round ends.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const AddressesIcon = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing width={28} style={style}>
    <Line
      d="M10.5 7.5H23M10.5 14H23M10.5 20.5H23M4.85 7.5h.9M5.3 7.05v.9M4.85 14h.9M5.3 13.55v.9M4.85 20.5h.9M5.3 20.05v.9"
      stroke={stroke}
      strokeWidth={1.5}
    />
  </Drawing>
);
