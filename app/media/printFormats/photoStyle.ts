import { type ImageStyle, StyleSheet, type ViewStyle } from 'react-native';
import { device } from '@/platform/device';
import { getProductSpecForFormat, type PrintFormat } from './dimensions';

/** Previews draw the white border a little wider than it is printed. */
const BORDER_EMPHASIS = 1.3;

export const getMaxMin = (a: number, b: number): [larger: number, smaller: number] =>
  a < b ? [b, a] : [a, b];

/** The white border of a preview of this size, in points. */
export function getBorderSize(width: number, height: number, format: string): number {
  const spec = getProductSpecForFormat(format);
  if (!spec) return 0;
  const [long, short] = getMaxMin(width, height);
  const [longPrint, shortPrint] = getMaxMin(spec.width, spec.height);
  return Math.min(long / longPrint, short / shortPrint) * spec.borderSize * BORDER_EMPHASIS;
}

const xl = { windowShare: 0.9, shortSide: 76 / 101 };
const square = { windowShare: 0.6, shortSide: 1 };

const previews = new Map(
  Object.entries({
    xl,
    collage_xl: xl,
    medium: { windowShare: 0.8, shortSide: 51 / 76 },
    mini: square,
    collage: square,
    strip: { windowShare: 0.5, shortSide: 1 },
  } satisfies Record<PrintFormat, object>),
);

const SPACE_AROUND = 8;
/** Prints that are cut from one sheet. */
const joined = new Set(['strip', 'collage']);

interface PhotoStyle {
  ContainerStyle: ViewStyle;
  ImageStyle: ImageStyle;
}

function createStyle(
  windowWidth: number,
  isLandscape: boolean,
  format: string,
  isFlush: boolean,
): PhotoStyle {
  const preview = previews.get(format);
  if (!preview) return { ContainerStyle: {}, ImageStyle: {} };
  const long = Math.round(windowWidth * preview.windowShare);
  const short = Math.round(long * preview.shortSide);
  const [width, height] = isLandscape ? [long, short] : [short, long];
  const borderWidth = getBorderSize(width, height, format);
  return StyleSheet.create({
    ContainerStyle: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width,
      height,
      borderWidth,
      borderColor: 'white',
      // Flush prints lie over each other's border.
      margin: isFlush ? -borderWidth : joined.has(format) ? 0 : SPACE_AROUND,
      boxShadow: joined.has(format) ? undefined : '0 2px 4px rgba(0, 0, 0, 0.3)',
    },
    ImageStyle: { width: width - 2 * borderWidth, height: height - 2 * borderWidth },
  });
}

const made = new Map<string, PhotoStyle>();

/** Draws a print in its real proportions, on the whole screen or in a view of this width. */
export function getPhotoStyle(
  isLandscape: boolean,
  format: string,
  isFlush = false,
  width = device.window().width,
): PhotoStyle {
  const key = [width, isLandscape, format, isFlush].join();
  const style = made.get(key) ?? createStyle(width, isLandscape, format, isFlush);
  made.set(key, style);
  return style;
}
