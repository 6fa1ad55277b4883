import { StyleSheet } from 'react-native';
import { Path as LibraryPath, Svg as LibrarySvg } from 'react-native-svg';
import type { SvgProps, VectorDrawing } from './types';

/** The library would lay the opacity of a style over the drawing twice. */
function DeviceSvg({ style, ...props }: SvgProps) {
  const { opacity, ...rest } = StyleSheet.flatten(style) ?? {};
  return <LibrarySvg {...props} opacity={opacity as number | undefined} style={rest} />;
}

export const { Svg, Path }: VectorDrawing = { Svg: DeviceSvg, Path: LibraryPath };
