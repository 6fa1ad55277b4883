/*
 * Draws a yellow triangle with a black exclamation mark, which is painted second so that the fill
 * does not cover it.
 */
import { Drawing, Line, yellow } from './Drawing';

export const WarningTriangleIcon = () => (
  <Drawing width={20} viewBox="0 0 24 24">
    <Line
      d="M9.6 4.4L3.1 15.9A2.8 2.8 0 0 0 5.5 20.1H18.5A2.8 2.8 0 0 0 20.9 15.9L14.4 4.4A2.8 2.8 0 0 0 9.6 4.4Z"
      fill={yellow}
      stroke={yellow}
      strokeWidth={2}
    />
    <Line d="M12 8.5V12.8M12 16.8h.01" stroke="black" strokeWidth={2.2} />
  </Drawing>
);
