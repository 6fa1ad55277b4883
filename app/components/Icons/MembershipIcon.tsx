/*
 * Draws an open circle that runs clockwise and ends in an arrowhead at the upper right.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const MembershipIcon = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing width={28} style={style}>
    <Line d="M22.85 15.6A9 9 0 1 1 20.4 7.65L23 10.25M23 5.25V10.25H18" stroke={stroke} strokeWidth={1.5} />
  </Drawing>
);
