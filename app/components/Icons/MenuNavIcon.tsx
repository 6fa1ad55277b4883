/*
 * Draws two level bars. Their flat ends replace the round ones of `Line`, so they stop exactly at
 * their coordinates.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const MenuNavIcon = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing width={29} height={19} style={style}>
    <Line d="M2.89355 5H26.7661M2.89355 13H26.7661" stroke={stroke} strokeWidth={2} strokeLinecap="butt" />
  </Drawing>
);
