/*
 * Draws a smiling face in a circle. The outline and mouth are lines but the eyes are areas, so
 * `stroke` also serves as their fill.
 */
import { Drawing, ink, Line, Shape } from './Drawing';
import type { StrokeIconProps } from './StrokeIconProps';

export const AskQuestionIcon = ({ stroke = ink, style }: StrokeIconProps) => (
  <Drawing width={28} style={style}>
    <Line
      d="M14 3.25a10.75 10.75 0 1 1 0 21.5a10.75 10.75 0 1 1 0-21.5ZM9 15.8C10 18 11.7 19.2 14 19.2C16.3 19.2 18 18 19 15.8"
      stroke={stroke}
      strokeWidth={1.5}
    />
    <Shape
      d="M8.9 11.2a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0-2.8 0ZM16.3 11.2a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0-2.8 0Z"
      fill={stroke}
    />
  </Drawing>
);
