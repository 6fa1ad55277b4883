/*
 * A plain view with a margin for each side that is given.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface SpacingProps {
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
  /**
   * Comes after the four margins, so a margin set here wins over them.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Margins around what it holds. */
export const Spacing = ({ top, right, bottom, left, style, children }: SpacingProps) => (
  <View style={[{ marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left }, style]}>
    {children}
  </View>
);
