import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Path, Svg } from '@/platform/svg';
import type { PathProps } from '@/platform/svg/types';

export { coral, ink, teal, yellow } from '@/components/theme/colors';

interface DrawingProps {
  /** In points. It wins over a size in the style; without it the style gives the size. */
  width?: number;
  height?: number;
  /** The grid that the drawing was made on, where it is not the size. */
  viewBox?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The surface of every icon. The phone's library reads a size only from a flat style. */
export const Drawing = ({
  width,
  height = width,
  viewBox = `0 0 ${width} ${height}`,
  style,
  children,
}: DrawingProps) => (
  <Svg viewBox={viewBox} style={StyleSheet.flatten([style, width !== undefined && { width, height }])}>
    {children}
  </Svg>
);

/** Lines with round ends. */
export const Line = (path: PathProps) => (
  <Path fill="none" strokeLinecap="round" strokeLinejoin="round" {...path} />
);

/** A filled area. */
export const Shape = Path;
