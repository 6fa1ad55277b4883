import { Drawing, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

/** A quarter of a turn to the right. */
export const TurnIcon = ({ stroke = '#555555', style }: StrokeIconProps) => (
  <Drawing width={28} style={style}>
    <Line d="M22.5 14A8.5 8.5 0 1 1 18.2 6.6M18.8 2.2V7.2H13.8" stroke={stroke} strokeWidth={1.6} />
  </Drawing>
);
