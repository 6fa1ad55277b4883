import { CompatImage } from '@/components/CompatImage';
import type { ImagePosition } from '../../photoBooks/types';
import { photoStyle } from '../../views/photoStyle';
import type { Frame } from './positioning';

interface PhotoPreviewProps {
  uri: string;
  position: ImagePosition;
  frame: Frame;
}

/** A photo as it lies in its frame, which cuts it off. */
export const PhotoPreview = ({ uri, position, frame: { size, photo, ratio } }: PhotoPreviewProps) => (
  <CompatImage
    source={{ uri }}
    resizeMode="stretch"
    style={photoStyle(photo, position, { position: { height: size.height * ratio } }, size)}
  />
);
