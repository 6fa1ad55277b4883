import type { StyleProp, ViewStyle } from 'react-native';
import { coral, Drawing, Line, Shape } from '@/components/Icons/Drawing';

/** Two prints that wait for photos. */
export const BlankPrints = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Drawing viewBox="0 0 100 100" style={style}>
    <Shape d="M12.6 27.4L57.1 15.5L73.7 77.3L29.2 89.2Z" fill="#E2D5CD" />
    <Shape d="M17.9 30.4L54.1 20.7L65.2 62.3L29 72Z" fill="#F6D880" />
    <Shape d="M41.8 19.2L87.6 24L80.9 87.7L35.1 82.9Z" fill="white" stroke="#E2D5CD" strokeWidth={1} />
    <Shape d="M46.1 23.7L83.1 27.5L78.6 70.4L41.6 66.5Z" fill="#C3F3E3" />
    <Shape
      d="M61.6 55.3C56 50.4 52.4 46.6 52.8 42.1C53.1 39 55.6 36.9 58.4 37.2C60.4 37.4 62 38.6 62.8 40.5C63.9 38.8 65.7 37.9 67.7 38.1C70.6 38.4 72.6 41 72.3 44.1C71.8 48.5 67.8 51.5 61.6 55.3Z"
      fill={coral}
    />
    <Line d="M47.5 76.3L68 78.4" stroke="#E2D5CD" strokeWidth={2.5} />
  </Drawing>
);
