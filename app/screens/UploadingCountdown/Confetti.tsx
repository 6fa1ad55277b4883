import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getColor } from '@/components/theme/colors';
import { animationDriver } from '@/platform/animationDriver';
import { reducedMotion } from '@/platform/reducedMotion';

const colors = ['TITLE_TEXT', 'PRIMARY_HEADER_TEXT', 'TINT_YELLOW', 'TINT_PINK', 'DARK_GREEN'] as const;

const COUNT = 36;
const DURATION = 3600;

/** The same for the same place, and without a pattern that the eye would find. */
const scatter = (place: number, salt: number) => (Math.sin(place * 12.9898 + salt * 78.233) * 43758.5453) % 1;

/** Falls once over the screen. */
export function Confetti() {
  const { width, height } = useWindowDimensions();
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const falling = Animated.timing(fall, {
      toValue: 1,
      duration: DURATION,
      easing: Easing.out(Easing.quad),
      ...animationDriver,
    });
    falling.start();
    return () => falling.stop();
  }, [fall]);

  if (reducedMotion.current()) return null;
  return (
    <View aria-hidden style={styles.sky}>
      {Array.from({ length: COUNT }, (_, place) => {
        const [column, delay, turn] = [1, 2, 3].map((salt) => scatter(place, salt)) as [
          number,
          number,
          number,
        ];
        const start = Math.abs(delay) * 0.35;
        const move = (outputRange: [number, number] | [string, string]) =>
          fall.interpolate({
            inputRange: [start, 1],
            outputRange: outputRange as number[],
            extrapolate: 'clamp',
          });
        return (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
            key={place}
            style={[
              styles.piece,
              {
                left: Math.abs(column) * width,
                backgroundColor: getColor(colors[place % colors.length]!),
                opacity: fall.interpolate({
                  inputRange: [0.75, 1],
                  outputRange: [1, 0],
                  extrapolate: 'clamp',
                }),
                transform: [
                  { translateY: move([-20, height]) },
                  { translateX: move([0, turn * 80]) },
                  { rotate: move(['0deg', `${turn * 1080}deg`]) },
                ],
              },
            ]}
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
