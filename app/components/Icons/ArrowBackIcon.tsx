/*
 * Draws an arrow to the left: a shaft and an open head.
 */
import { Drawing, ink, Line } from './Drawing';

export const ArrowBackIcon = ({ stroke = ink }: { stroke?: string }) => (
  <Drawing width={24}>
    <Line d="M20 12H4.5M11 5.5L4.5 12L11 18.5" stroke={stroke} strokeWidth={1.5} />
  </Drawing>
);
