import { useState } from 'react';
import { Animated } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { covering, fitInto } from '@/media/covering';
import { animationDriver } from '@/platform/animationDriver';
import { device } from '@/platform/device';
import type { PictureSize } from '@/platform/pictures/types';

const CLOSE_LOOK = 2.5;
const CLOSEST = 6;

/** A longer way down than this lets the photo go. */
const LETS_GO = 120;

const atRest = { scale: 1, x: 0, y: 0 };

/**
 * Two fingers, or two taps, bring the photo nearer; one finger moves it, or drags it away. How far it reaches is known
 * once `setPhoto` has told its size.
 */
export function useZoom(onClose: () => void) {
  const [{ values, gesture, setPhoto }] = useState(() => {
    let photo: PictureSize | undefined;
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
    const settle = () => {
      if (shown.scale < 1) return glide(atRest);
      const window = device.window();
      const { width, height } = fitInto(photo ?? window, window);
      const drawn = { width: width * shown.scale, height: height * shown.scale };
      glide({ scale: shown.scale, ...covering(shown, drawn, window) });
    };
    const begin = () => {
      from = { ...shown };
    };

    const pinch = Gesture.Pinch()
      .onStart(begin)
      .onUpdate(({ scale }) => place({ scale: Math.min(CLOSEST, from.scale * scale) }))
      .onEnd(settle);
    const pan = Gesture.Pan()
      .onStart(begin)
      .onUpdate(({ translationX, translationY }) =>
        place({ x: from.x + translationX, y: from.y + translationY }),
      )
      .onEnd(({ translationY }) => {
        if (shown.scale <= 1 && translationY > LETS_GO) onClose();
        else settle();
      });
    const twoTaps = Gesture.Tap()
      .numberOfTaps(2)
      // Two quick swipes are no taps. An iPhone also counts the way from one tap to the other.
      .maxDistance(40)
      .onEnd(() => glide(shown.scale > 1 ? atRest : { ...atRest, scale: CLOSE_LOOK }));
    return {
      values,
      gesture: Gesture.Simultaneous(pinch, pan, twoTaps),
      setPhoto(size: PictureSize) {
        photo = size;
      },
    };
  });
  const { x: translateX, y: translateY, scale } = values;
  return { gesture, setPhoto, transform: [{ translateX }, { translateY }, { scale }] };
}
