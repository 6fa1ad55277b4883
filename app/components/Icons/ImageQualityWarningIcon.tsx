/*
 * Draws an exclamation mark on a yellow disc with a white rim; its point is a tiny line that the
 * round ends make visible.
 */
import { Drawing, ink, Line, yellow } from './Drawing';

export const ImageQualityWarningIcon = () => (
  <Drawing width={25}>
    <Line
      d="M12.5 1.1706a11.3294 11.3294 0 1 1 0 22.6588a11.3294 11.3294 0 1 1 0-22.6588Z"
      fill={yellow}
      stroke="white"
      strokeWidth={1.34125}
    />
    <Line d="M12.5 6.9V13.3M12.5 17.6h.01" stroke={ink} strokeWidth={2.2} />
  </Drawing>
);
