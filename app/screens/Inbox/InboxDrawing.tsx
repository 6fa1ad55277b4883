/*
 * Draws the picture for the inbox as one path in one colour. Its size is fixed; callers choose the
 * colour and may add a style, such as a lower opacity.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Drawing, Line } from '@/components/Icons/Drawing';

interface InboxDrawingProps {
  stroke?: string;
  style?: StyleProp<ViewStyle>;
}

/** A tray that smiles about what comes in. */
export const InboxDrawing = ({ stroke = '#18B2BB', style }: InboxDrawingProps) => (
  <Drawing width={129} height={131} style={style}>
    <Line
      d="M4 74L24 34Q27 28 34 28H42M125 74L105 34Q102 28 95 28H87M4 74V113A14 14 0 0 0 18 127H111A14 14 0 0 0 125 113V74H90Q86 74 85 78A21 21 0 0 1 44 78Q43 74 39 74ZM64.5 4V56M48 41L64.5 57L81 41M50 108Q64.5 120 79 108"
      stroke={stroke}
      strokeWidth={5}
    />
  </Drawing>
);
