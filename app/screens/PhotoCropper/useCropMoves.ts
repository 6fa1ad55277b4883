import { type RefObject, useEffect, useState } from 'react';
import { Animated, type View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { type Grip, gripOf } from '@/components/grip';
import { animationDriver } from '@/platform/animationDriver';
import { mouseWheel } from '@/platform/mouseWheel';
import type { PictureSize } from '@/platform/pictures/types';
import { inBounds, type Place, zoomed } from './geometry';

const atRest: Place = { scale: 1, x: 0, y: 0 };

/** What lies on the screen, and how large it is there. */
interface Sizes {
  photo: PictureSize;
  frame: PictureSize;
  /** Where the fingers move, with the frame in its middle. */
  room: PictureSize;
}

function createMoves() {
  const values = {
    scale: new Animated.Value(1, animationDriver),
    x: new Animated.Value(0, animationDriver),
    y: new Animated.Value(0, animationDriver),
  };
  let sizes: Sizes | undefined;
  /** Where the fingers would have it: a finger that comes back from beyond the edge meets its point again. */
  let wanted = atRest;
  const shown = () => (sizes ? inBounds(wanted, sizes.photo, sizes.frame) : wanted);

  function place(next: Place): void {
    wanted = next;
    const { scale, x, y } = shown();
    values.scale.setValue(scale);
    values.x.setValue(x);
    values.y.setValue(y);
  }
  let grip: Grip | undefined;
  // The touches themselves: a pinch of the library begins only when the fingers have come a long way.
  const gesture = Gesture.Pan()
    .minDistance(0)
    .runOnJS(true)
    .onTouchesDown((event) => {
      grip = gripOf(event);
    })
    .onTouchesMove((event) => {
      const from = grip;
      grip = gripOf(event);
      if (!from || !grip || from.fingers !== grip.fingers) return;
      const { width = 0, height = 0 } = sizes?.room ?? {};
      const moved = { ...wanted, x: wanted.x + grip.x - from.x, y: wanted.y + grip.y - from.y };
      const zoom = grip.fingers > 1 ? grip.span / from.span : 1;
      place(zoomed(moved, zoom, { x: grip.x - width / 2, y: grip.y - height / 2 }));
    })
    .onTouchesUp(() => {
      grip = undefined;
    })
    .onFinalize(() => {
      wanted = shown();
    });

  return {
    values,
    gesture,
    shown,
    zoom(by: number, at: { x: number; y: number }): void {
      place(zoomed(shown(), by, at));
      wanted = shown();
    },
    /** Another photo or frame: it begins anew. */
    resize(next: Sizes): void {
      sizes = next;
      place(atRest);
    },
  };
}

/** Lets fingers, a mouse and its wheel move a photo under a frame, which it never leaves empty. */
export function useCropMoves(room: RefObject<View | null>, { photo, frame, room: roomSize }: Sizes) {
  const [moves] = useState(createMoves);
  const sizes = [photo.width, photo.height, frame.width, frame.height, roomSize.width, roomSize.height];
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sizes are new records each time
  useEffect(() => moves.resize({ photo, frame, room: roomSize }), sizes);
  useEffect(
    () =>
      room.current ? mouseWheel.listen(room.current, ({ zoom, ...at }) => moves.zoom(zoom, at)) : undefined,
    [moves, room],
  );
  const { x: translateX, y: translateY, scale } = moves.values;
  return {
    gesture: moves.gesture,
    transform: [{ translateX }, { translateY }, { scale }],
    place: moves.shown,
  };
}
