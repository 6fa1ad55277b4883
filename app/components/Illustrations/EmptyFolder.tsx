/*
 * Draws a folder with a face and a butterfly that has left it on a dashed way. Later shapes paint
 * over earlier ones, so their order is the depth of the picture: shadow, back panel, the
 * butterfly's way, front panel, and at last the face and the butterfly. The front panel hides the
 * lower part of the other two by its fill; with a transparent `fill2` their lines would show
 * through.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Drawing, Line, Shape } from '@/components/Icons/Drawing';

interface EmptyFolderProps {
  /** Outlines of the panels, the face and the butterfly. */
  stroke2?: string;
  /** The butterfly's way. */
  flutterStroke?: string;
  /** The shadow. */
  fill?: string;
  /** The panels. */
  fill2?: string;
  /**
   * Goes to the view around the drawing, which itself stays 246 by 217.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The butterfly's feelers have a fixed grey that none of these props changes.
 */
export const EmptyFolder = ({
  stroke2 = '#80CDD1',
  flutterStroke = '#CCCCCC',
  fill = '#DFDFDF',
  fill2 = 'red',
  style,
}: EmptyFolderProps) => (
  <View style={style}>
    <Drawing width={246} height={217}>
      <Shape d="M72 213a54 4 0 1 0 108 0a54 4 0 1 0-108 0Z" fill={fill} />
      <Line
        d="M60 190V94A10 10 0 0 1 70 84H100Q105 84 108 88L115 96H182A10 10 0 0 1 192 106V190Z"
        fill={fill2}
        stroke={stroke2}
        strokeWidth={5}
      />
      <Line
        d="M84 76C84 36 112 22 130 44C144 62 164 56 180 38"
        stroke={flutterStroke}
        strokeWidth={2}
        strokeDasharray="20 20"
      />
      <Line
        d="M52 118H200A9 9 0 0 1 209 129L197 189A10 10 0 0 1 187 197H65A10 10 0 0 1 55 189L43 129A9 9 0 0 1 52 118Z"
        fill={fill2}
        stroke={stroke2}
        strokeWidth={5}
      />
      <Line d="M104 165C110 179 142 179 148 165" stroke={stroke2} strokeWidth={5} />
      <Shape
        d="M103 146a5 5 0 1 0 10 0a5 5 0 1 0-10 0ZM139 146a5 5 0 1 0 10 0a5 5 0 1 0-10 0Z"
        fill={stroke2}
      />
      <Line
        d="M210 33C206 14 184 8 185 23C186 33 200 36 210 33C220 36 236 33 237 23C238 8 214 14 210 33ZM210 33C198 34 192 44 198 50C204 55 210 46 210 33C210 46 216 55 222 50C228 44 222 34 210 33Z"
        stroke={stroke2}
        strokeWidth={4}
      />
      <Line d="M210 33C210 24 208 19 204 16M210 33C210 24 212 19 216 16" stroke="#555555" strokeWidth={2} />
    </Drawing>
  </View>
);
