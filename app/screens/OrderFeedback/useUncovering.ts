import { useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent } from 'react-native';
import { animationDriver } from '@/platform/animationDriver';
import { reducedMotion } from '@/platform/reducedMotion';

/** Takes the upper one of two blocks away: it fades, and the lower one moves into its place. */
export function useUncovering() {
  const [opacity] = useState(() => new Animated.Value(1));
  const [translateY] = useState(() => new Animated.Value(0));
  const height = useRef(0);

  const move = (value: Animated.Value, toValue: number, time: number) =>
    Animated.timing(value, {
      toValue,
      duration: reducedMotion.current() ? 0 : time,
      easing: Easing.linear,
      ...animationDriver,
    });
  return {
    upper: {
      style: { opacity },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
      },
    },
    lower: { style: { transform: [{ translateY }] } },
    /** Resolves when the upper block can go. */
    uncover: () =>
      new Promise<void>((resolve) => {
        Animated.sequence([move(opacity, 0, 300), move(translateY, -height.current, 400)]).start(() => {
          translateY.setValue(0);
          resolve();
        });
      }),
  };
}
