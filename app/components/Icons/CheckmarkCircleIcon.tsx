/*
 * Draws a tick in a circle made of two arcs, since one arc cannot end where it starts.
 */
import { Drawing, ink, Line } from './Drawing';

export const CheckmarkCircleIcon = ({ stroke = ink }: { stroke?: string }) => (
  <Drawing width={20}>
    <Line
      d="M10 1.75a8.25 8.25 0 1 1 0 16.5a8.25 8.25 0 1 1 0-16.5ZM6.4 10.4L9 12.9L13.7 7.6"
      stroke={stroke}
      strokeWidth={1.5}
    />
  </Drawing>
);
