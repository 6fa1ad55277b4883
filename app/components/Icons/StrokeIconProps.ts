import type { StyleProp, ViewStyle } from 'react-native';

export interface StrokeIconProps {
  /** The icon's colour, whether it draws lines or areas. */
  stroke?: string;
  style?: StyleProp<ViewStyle>;
}
