/*
 * Draws a bin with a lid, a handle and two upright lines.
 */
import { Drawing, ink, Line } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

interface TrashIconProps extends StrokeIconProps {
  width?: number;
  height?: number;
}

/**
 * The props become the first part of the style, so a size in the caller's `style` wins over
 * `width` and `height`.
 */
export const TrashIcon = ({ width = 22, height = 22, stroke = ink, style }: TrashIconProps) => (
  <Drawing viewBox="0 0 23 22" style={[{ width, height }, style]}>
    <Line
      d="M3 5.5H20M5 5.5L5.7 17.6A2.5 2.5 0 0 0 8.2 20H14.8A2.5 2.5 0 0 0 17.3 17.6L18 5.5M8.3 5.5V4A2 2 0 0 1 10.3 2H12.7A2 2 0 0 1 14.7 4V5.5M9.6 9.5V15.5M13.4 9.5V15.5"
      stroke={stroke}
      strokeWidth={1.5}
    />
  </Drawing>
);
