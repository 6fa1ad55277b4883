import type { StyleProp, ViewStyle } from 'react-native';
import { Drawing, Line } from './Icons/Drawing';

interface CrossIconProps {
  color?: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

export const CrossIcon = ({ color, width = 14, height = 14, style }: CrossIconProps) => (
  <Drawing width={width} height={height} viewBox="5 5 14 14" style={style}>
    <Line
      d="M6.2 6.2L17.8 17.8M17.8 6.2L6.2 17.8"
      stroke={color ?? 'black'}
      strokeWidth={1.6}
      opacity={0.87}
    />
  </Drawing>
);
