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

function sizeOf({ width, height }: PreviewPhoto) {
  const isLandscape = width > height;
  const drawn = isLandscape ? 150 : 220;
  return { isLandscape, height: drawn, width: (drawn * width) / height };
}

/** Photos that drift by, to the last one. */
export function MonthPhotoStrip({ photos }: { photos: PreviewPhoto[] }) {
  const [offset] = useState(() => new Animated.Value(0));
  const { width: window } = useWindowDimensions();
  const hidden = photos.reduce((sum, photo) => sum + sizeOf(photo).width - OVERLAP, -window);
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
    <View aria-hidden style={styles.window}>
      <Animated.View style={[styles.strip, { transform: [{ translateX: offset }] }]}>
        {photos.map((photo, index) => {
          const { rotate, blurRadius, zIndex, marginTop } = places[index % places.length]!;
          const { isLandscape, ...size } = sizeOf(photo);
          const place = {
            zIndex,
            marginTop: marginTop + (isLandscape ? 40 : 0),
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
  window: { width: '100%', height: 260, overflow: 'hidden', pointerEvents: 'none' },
  strip: { flexDirection: 'row', alignItems: 'flex-start', paddingTop: 10 },
  photo: {
    flexShrink: 0,
    marginLeft: -OVERLAP,
    borderWidth: 4,
    borderColor: 'white',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
