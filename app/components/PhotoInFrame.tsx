import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { type CropOptions, getCropDimensions, type PrintFormat } from '@/media/printFormats/dimensions';

export interface Photo {
  uri?: string;
  width?: number;
  height?: number;
}

/** How large the print is on this screen. */
export interface PrintOnScreen {
  width: number;
  height: number;
  borderWidth: number;
  pixelRatio: number;
  zoomRatio: number;
}

interface PhotoInFrameProps {
  size: PrintFormat;
  source: Photo;
  cropDimensionOptions?: CropOptions;
  children: (print: PrintOnScreen) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

const UNKNOWN_SIDE = 200;

/** A photo as it will be printed: `children` draws it in the size that it is told. */
export function PhotoInFrame({ size, source, cropDimensionOptions, children, style }: PhotoInFrameProps) {
  // The size depends on it: a browser window changes.
  useWindowDimensions();
  const { surfaceWidth, surfaceHeight, borderWidth, pixelRatio, zoomRatio } = getCropDimensions({
    size,
    imageWidth: source.width ?? UNKNOWN_SIDE,
    imageHeight: source.height ?? UNKNOWN_SIDE,
    ...cropDimensionOptions,
  });
  return (
    <View style={[styles.frame, style]}>
      {children({ width: surfaceWidth, height: surfaceHeight, borderWidth, pixelRatio, zoomRatio })}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: 'white', boxShadow: '0 2px 2px rgba(0, 0, 0, 0.5)' },
});
