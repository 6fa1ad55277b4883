/*
 * Draws a gift in one path: the lid, the box below it, the ribbon down the middle and two loops of
 * a bow that meet at the top of the ribbon.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const MGMIcon = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing width={28} style={style}>
    <Line
      d="M5.5 9.5H22.5A1 1 0 0 1 23.5 10.5V13A1 1 0 0 1 22.5 14H5.5A1 1 0 0 1 4.5 13V10.5A1 1 0 0 1 5.5 9.5ZM6.5 14V21.5A2 2 0 0 0 8.5 23.5H19.5A2 2 0 0 0 21.5 21.5V14M14 9.5V23.5M14 9.5C13.4 6.4 12 4.5 10.2 4.5C7.4 4.5 7.2 9.5 14 9.5C20.8 9.5 20.6 4.5 17.8 4.5C16 4.5 14.6 6.4 14 9.5"
      stroke={stroke}
      strokeWidth={1.3}
    />
  </Drawing>
);
