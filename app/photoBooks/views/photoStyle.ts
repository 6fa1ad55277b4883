import type { ViewStyle } from 'react-native';
import type { TemplateElement } from '../layouts/types';
import type { ImagePosition } from '../photoBooks/types';

interface Size {
  width: number;
  height: number;
}

/** Where a photo of this size in pixels is drawn in its place. */
export function photoStyle(
  photo: Size,
  { x, y, scale, r }: ImagePosition,
  { position: place }: { position: Pick<TemplateElement['position'], 'height'> },
  shown: Size,
): ViewStyle {
  const unit = place.height ? shown.height / place.height : 1;
  const width = photo.width * scale * unit;
  const height = photo.height * scale * unit;
  return {
    position: 'absolute',
    left: (shown.width - width) / 2 + x * unit,
    top: (shown.height - height) / 2 + y * unit,
    width,
    height,
    ...(r && { transform: [{ rotate: `${r}rad` }] }),
  };
}
