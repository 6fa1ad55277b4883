/*
 * Draws a plus sign. Its size stands in the style before the caller's, so a caller can change it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Drawing, ink, Line } from './Drawing';

export const EditToolIcon = ({ fill = ink, style }: { fill?: string; style?: StyleProp<ViewStyle> }) => (
  <Drawing viewBox="0 0 19 19" style={[{ width: 20, height: 20, alignSelf: 'center' }, style]}>
    <Line d="M9.5 .95V18.05M.95 9.5H18.05" stroke={fill} strokeWidth={1.9} />
  </Drawing>
);
