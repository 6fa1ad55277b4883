/*
 * Draws a chevron that points left, in any size.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Drawing, ink, Line } from './Drawing';

interface ChevronIconProps {
  /**
   * The grid stays at 48, so the line scales too: at 24 it is 2 points wide.
   */
  size?: number;
  stroke?: string;
  /** A colour in it wins over `stroke`. */
  style?: StyleProp<ViewStyle & { color?: string }>;
}

export function ChevronIcon({ size = 48, stroke = ink, style }: ChevronIconProps) {
  // The colour goes to the line, the rest to the surface.
  const { color = stroke, ...surface } = StyleSheet.flatten(style) ?? {};
  return (
    <Drawing width={size} viewBox="0 0 48 48" style={surface}>
      <Line d="M28 13L17 24L28 35" stroke={color} strokeWidth={4} />
    </Drawing>
  );
}
