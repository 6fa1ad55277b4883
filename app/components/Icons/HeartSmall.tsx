/*
 * Draws a small filled heart and shares its outline with other icons.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { coral, Drawing, Shape } from './Drawing';

/**
 * Made on a grid of 10, which a larger surface must name as its `viewBox`.
 */
export const heart =
  'M5 9C2.4 7.3 .5 5.6 .5 3.5C.5 2.05 1.55 1 2.85 1C3.75 1 4.55 1.5 5 2.3C5.45 1.5 6.25 1 7.15 1C8.45 1 9.5 2.05 9.5 3.5C9.5 5.6 7.6 7.3 5 9Z';

export const HeartSmall = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Drawing width={10} style={style}>
    <Shape d={heart} fill={coral} />
  </Drawing>
);
