import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getColor } from '@/components/theme/colors';
import { animationDriver } from '@/platform/animationDriver';
import { reducedMotion } from '@/platform/reducedMotion';

const colors = ['TITLE_TEXT', 'PRIMARY_HEADER_TEXT', 'TINT_YELLOW', 'TINT_PINK', 'DARK_GREEN'] as const;

/** From 0 to 1, always the same for the same numbers, and without a pattern that the eye would find. */
const scatter = (place: number, salt: number) =>
  Math.abs(Math.sin(place * 12.9898 + salt * 78.233) * 43758.5453) % 1;

const pieces = Array.from({ length: 36 }, (_, place) => ({
  color: getColor(colors[place % colors.length]!),
  column: scatter(place, 1),
  start: scatter(place, 2) * 0.35,
  /** To the left below 0. */
  drift: scatter(place, 3) * 2 - 1,
}));

/** Falls once over the screen. */
export function Confetti() {
  const { width, height } = useWindowDimensions();
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.out(Easing.quad);
    Animated.timing(fall, { toValue: 1, duration: 3600, easing, ...animationDriver }).start();
  }, [fall]);

  if (reducedMotion.current()) return null;
  const opacity = fall.interpolate({ inputRange: [0, 0.75, 1], outputRange: [1, 1, 0] });
  return (
    <View aria-hidden style={styles.sky}>
      {pieces.map(({ color, column, start, drift }) => {
        const way = { inputRange: [start, 1], extrapolate: 'clamp' as const };
        const transform = [
          { translateY: fall.interpolate({ ...way, outputRange: [-20, height] }) },
          { translateX: fall.interpolate({ ...way, outputRange: [0, drift * 80] }) },
          { rotate: fall.interpolate({ ...way, outputRange: ['0deg', `${drift * 1080}deg`] }) },
        ];
        return (
          <Animated.View
            key={column}
            style={[styles.piece, { left: column * width, backgroundColor: color, opacity, transform }]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, width: 8, height: 14, borderRadius: 2 },
});
