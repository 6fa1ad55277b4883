import { useState } from 'react';
import { Animated } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { animationDriver } from '@/platform/animationDriver';

const CLOSE_LOOK = 2.5;
const CLOSEST = 6;

/** A longer way down than this lets the photo go. */
const LETS_GO = 120;

const atRest = { scale: 1, x: 0, y: 0 };

/** Two fingers, or two taps, bring the photo nearer; one finger moves it, or drags it away. */
export function useZoom(onClose: () => void) {
  const [{ values, gesture }] = useState(() => {
    const values = {
      scale: new Animated.Value(1),
      x: new Animated.Value(0),
      y: new Animated.Value(0),
    };
    const shown = { ...atRest };
    let from = { ...atRest };

    const place = (next: Partial<typeof atRest>) => {
      Object.assign(shown, next);
      for (const key of Object.keys(next) as (keyof typeof atRest)[]) values[key].setValue(shown[key]);
    };
    const glide = (next: typeof atRest) => {
      Object.assign(shown, next);
      for (const key of Object.keys(next) as (keyof typeof atRest)[]) {
        Animated.spring(values[key], { toValue: next[key], bounciness: 0, ...animationDriver }).start();
      }
    };
    const begin = () => {
      from = { ...shown };
    };

    const pinch = Gesture.Pinch()
      .onStart(begin)
      .onUpdate(({ scale }) => place({ scale: Math.min(CLOSEST, from.scale * scale) }))
      .onEnd(() => {
        if (shown.scale < 1) glide(atRest);
      });
    const pan = Gesture.Pan()
      .onStart(begin)
      .onUpdate(({ translationX, translationY }) =>
        place({ x: from.x + translationX, y: from.y + translationY }),
      )
      .onEnd(({ translationY }) => {
        if (shown.scale > 1) return;
        if (translationY > LETS_GO) onClose();
        else glide(atRest);
      });
    const twoTaps = Gesture.Tap()
      .numberOfTaps(2)
      .onEnd(() => glide(shown.scale > 1 ? atRest : { ...atRest, scale: CLOSE_LOOK }));
    return { values, gesture: Gesture.Simultaneous(pinch, pan, twoTaps) };
  });
  const { x: translateX, y: translateY, scale } = values;
  return { gesture, transform: [{ translateX }, { translateY }, { scale }] };
}
