import { Animated, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { CompatImage } from '@/components/CompatImage';
import { monitoring } from '@/platform/watchers';
import type { ImagePosition } from '../../photoBooks/types';
import { type Frame, fillScale } from './positioning';
import { usePhotoMoves } from './usePhotoMoves';

interface PhotoPositioningProps {
  uri: string;
  position: ImagePosition;
  frame: Frame;
  /** Whether the photo follows the fingers. */
  elementIsActive: boolean;
  /** For a single tap. */
  handlePress: () => void;
  /** Called when the fingers let go. */
  updatePageImage: (position: ImagePosition) => void;
}

/** Lets the member move, scale and turn a photo in its frame. Two taps fill the frame, or show the whole photo. */
export function PhotoPositioning({
  uri,
  position,
  frame,
  elementIsActive,
  handlePress,
  updatePageImage,
}: PhotoPositioningProps) {
  const { gesture, transform } = usePhotoMoves({
    position,
    frame,
    isActive: elementIsActive,
    onPress: handlePress,
    onMove: updatePageImage,
  });
  const { size, photo, ratio } = frame;
  const scale = fillScale(frame) / ratio;
  const [width, height] = [photo.width * scale, photo.height * scale];
  const middle = { left: (size.width - width) / 2, top: (size.height - height) / 2 };
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} style={styles.frame}>
        <Animated.View style={{ position: 'absolute', ...middle, width, height, transform }}>
          <CompatImage
            unfaded
            source={{ uri }}
            resizeMode="stretch"
            onError={() => monitoring.capture(new Error(`Error loading image - ${uri}`))}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', height: '100%', overflow: 'hidden', backgroundColor: 'white' },
});
