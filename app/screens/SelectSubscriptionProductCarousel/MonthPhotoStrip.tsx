import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import type { PreviewPhoto } from '@/media/photoSelector/cameraRoll';
import { animationDriver } from '@/platform/animationDriver';
import { reducedMotion } from '@/platform/reducedMotion';

/** How the photos lie, one after the other, and then again. */
const places = [
  { rotate: '-5deg', blurRadius: 1, zIndex: 1, marginTop: 0 },
  { rotate: '-3.5deg', blurRadius: 0, zIndex: 2, marginTop: 10 },
  { rotate: '-1deg', blurRadius: 0, zIndex: 3, marginTop: 20 },
  { rotate: '2deg', blurRadius: 0, zIndex: 2, marginTop: 10 },
  { rotate: '0deg', blurRadius: 1, zIndex: 1, marginTop: 0 },
];

const OVERLAP = 40;
/** Milliseconds for each point. */
const PACE = 16;

const HEIGHT = 260;

/** `scale` is below 1 where large texts leave the strip less room. */
function sizeOf({ width, height }: PreviewPhoto, scale: number) {
  const isLandscape = width > height;
  const drawn = (isLandscape ? 150 : 220) * scale;
  return { isLandscape, height: drawn, width: (drawn * width) / height };
}

/** Photos that drift by, to the last one. */
export function MonthPhotoStrip({ photos }: { photos: PreviewPhoto[] }) {
  const [offset] = useState(() => new Animated.Value(0));
  const { width: window } = useWindowDimensions();
  const [scale, setScale] = useState(1);
  const hidden = photos.reduce((sum, photo) => sum + sizeOf(photo, scale).width - OVERLAP, -window);
  useEffect(() => {
    if (hidden <= 0 || reducedMotion.current()) return;
    const toValue = -hidden;
    const drift = Animated.timing(offset, {
      toValue,
      duration: hidden * PACE,
      easing: Easing.linear,
      isInteraction: false,
      ...animationDriver,
    });
    drift.start();
    return drift.stop;
  }, [hidden, offset]);
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setScale(nativeEvent.layout.height / HEIGHT)}
      style={styles.window}
    >
      <Animated.View style={[styles.strip, { transform: [{ translateX: offset }] }]}>
        {photos.map((photo, index) => {
          const { rotate, blurRadius, zIndex, marginTop } = places[index % places.length]!;
          const { isLandscape, ...size } = sizeOf(photo, scale);
          const place = {
            zIndex,
            marginTop: (marginTop + (isLandscape ? 40 : 0)) * scale,
            transform: [{ rotate }],
          };
          return (
            <CompatImage
              key={photo.id}
              small
              source={{ uri: photo.uri }}
              resizeMode="cover"
              blurRadius={blurRadius}
              style={[styles.photo, size, place]}
            />
          );
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width: '100%', height: HEIGHT, flexShrink: 1, overflow: 'hidden', pointerEvents: 'none' },
  strip: { flexDirection: 'row', alignItems: 'flex-start', paddingTop: 10 },
  photo: {
    flexShrink: 0,
    marginLeft: -OVERLAP,
    borderWidth: 4,
    borderColor: 'white',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
