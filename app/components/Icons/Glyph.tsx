import type { StyleProp, ViewStyle } from 'react-native';
import { Drawing, Line, Shape } from './Drawing';

export interface GlyphDrawing {
  /** The size when none is asked for, and the grid unless `viewBox` names another. */
  width: number;
  height?: number;
  viewBox?: string;
  d: string;
  /** The width of its lines. Without it, `d` holds areas. */
  line?: number;
  opacity?: number;
  /** When none is asked for. */
  color?: string;
}

export interface GlyphProps {
  width?: number;
  height?: number;
  color?: string;
  /** Serves where there is no colour. */
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

/** A drawing that takes its size and colour from who shows it. */
export function Glyph({ drawing, fill = 'black', style, ...asked }: GlyphProps & { drawing: GlyphDrawing }) {
  const { width, height = width, viewBox = `0 0 ${width} ${height}`, d, line, opacity } = drawing;
  const color = asked.color ?? drawing.color ?? fill;
  return (
    <Drawing width={asked.width ?? width} height={asked.height ?? height} viewBox={viewBox} style={style}>
      {line ? (
        <Line d={d} stroke={color} strokeWidth={line} opacity={opacity} />
      ) : (
        <Shape d={d} fill={color} opacity={opacity} />
      )}
    </Drawing>
  );
}
