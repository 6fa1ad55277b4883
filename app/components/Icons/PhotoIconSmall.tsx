/*
 * Draws a picture in a frame with round corners: a line of two hills runs from edge to edge, and a
 * small circle stands above them as the sun.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const PhotoIconSmall = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing width={24} style={style}>
    <Line
      d="M8.5 3.5H15.5A5 5 0 0 1 20.5 8.5V15.5A5 5 0 0 1 15.5 20.5H8.5A5 5 0 0 1 3.5 15.5V8.5A5 5 0 0 1 8.5 3.5ZM3.9 17.4L8.2 13.1Q9.3 12 10.4 13.1L12.2 14.9L14.4 12.2Q15.4 11 16.5 12.1L20.5 16.1M7 8.6a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0-3 0Z"
      stroke={stroke}
      strokeWidth={1.1}
    />
  </Drawing>
);
