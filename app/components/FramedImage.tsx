/*
 * Looks up the print format, lets `PhotoInFrame` work out the size and border for it, and draws
 * the photo with them through `CompatImage`. With `onPress` the result is wrapped in a pressable
 * area. The memo compares only `templateId`, `onPress` and the fields of `source`, so a change of
 * label or styles alone draws nothing new, and an `onPress` created anew on each render defeats
 * it.
 */
import { memo } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';
import { Pressable } from '@/components/Pressable';
import { getProductSpecForFormat, type PrintFormat } from '@/media/printFormats/dimensions';
import { CompatImage } from './CompatImage';
import { type Photo, PhotoInFrame } from './PhotoInFrame';

interface FramedImageProps {
  /** A print format; nothing is drawn for any other name. */
  templateId: string;
  source: Photo;
  onPress?: () => void;
  accessibilityLabel?: string;
  /** Of the pressable area. */
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * Gets the size that was worked out for the frame; what it returns comes last and wins over
   * `imageStyle`.
   */
  getImageStyle?: (width: number, height: number) => StyleProp<ImageStyle>;
}

function Framed({
  templateId,
  source,
  onPress,
  accessibilityLabel,
  style,
  imageStyle,
  getImageStyle,
}: FramedImageProps) {
  const format = getProductSpecForFormat(templateId);
  // Past this check the name is a known format, which the cast below relies on.
  if (!format) return null;
  const photo = (
    <PhotoInFrame size={templateId as PrintFormat} source={source} cropDimensionOptions={format}>
      {({ width, height, borderWidth }) => (
        <CompatImage
          source={source}
          accessibilityLabel={accessibilityLabel}
          style={[
            { width, height, borderWidth, borderColor: 'white' },
            imageStyle,
            getImageStyle?.(width, height),
          ]}
        />
      )}
    </PhotoInFrame>
  );
  // Without a press there is no wrapper, so `style` has no effect.
  if (!onPress) return photo;
  return (
    <Pressable
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={style}
    >
      {photo}
    </Pressable>
  );
}

/** A photo with the white border that its print will have. */
export const FramedImage = memo(
  Framed,
  (before, after) =>
    before.templateId === after.templateId &&
    before.onPress === after.onPress &&
    shallowEqual(before.source, after.source),
);
