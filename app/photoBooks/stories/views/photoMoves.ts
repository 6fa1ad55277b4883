import { Animated } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { type Grip, gripOf, shortest } from '@/components/grip';
import { animationDriver } from '@/platform/animationDriver';
import { haptics } from '@/platform/haptics';
import type { ImagePosition } from '../../photoBooks/types';
import { afterTwoTaps, type Frame, fillScale, type Snap, snapped } from './positioning';

/** In milliseconds. */
const BETWEEN_TAPS = 400;
const GLIDE = 1000;

/** In points: a finger that comes further drags, and does not tap. */
const STILL = 10;

export interface Moves {
  position: ImagePosition;
  frame: Frame;
  isActive: boolean;
  onPress: () => void;
  onMove: (position: ImagePosition) => void;
}

/** `latest` tells where the photo lies by now, and who is told when that changes. */
export function createMoves(latest: () => Moves) {
  const values = {
    x: new Animated.Value(0),
    y: new Animated.Value(0),
    r: new Animated.Value(0),
    scale: new Animated.Value(1),
  };
  /** Where the fingers would have it, off any line that holds it. */
  let wanted = latest().position;
  let grip: Grip | undefined;
  let snaps: Snap[] = [];
  let isMoved = false;
  let isGliding = false;

  const shownAs = ({ x, y, r, scale }: ImagePosition) => {
    const { frame } = latest();
    return { x: x / frame.ratio, y: y / frame.ratio, r, scale: scale / fillScale(frame) };
  };
  const keys = Object.keys(values) as (keyof typeof values)[];
  const show = (position: ImagePosition) => {
    const shown = shownAs(position);
    for (const key of keys) values[key].setValue(shown[key]);
  };

  const move = (to: Grip, from: Grip) => {
    const { frame } = latest();
    const { ratio } = frame;
    wanted = {
      ...wanted,
      x: wanted.x + (to.x - from.x) * ratio,
      y: wanted.y + (to.y - from.y) * ratio,
      scale: (wanted.scale * to.span) / from.span,
      r: wanted.r + shortest(to.angle - from.angle),
    };
    const next = snapped(wanted, frame);
    if (next.snaps.some((snap) => !snaps.includes(snap))) haptics.impactLight();
    snaps = next.snaps;
    isMoved = true;
    show(next.place);
  };
  // The touches themselves: a pinch of the library begins only when the fingers have come a long way.
  const drag = Gesture.Pan()
    .minDistance(0)
    .runOnJS(true)
    .onTouchesDown((event) => {
      if (!grip) {
        wanted = latest().position;
        snaps = snapped(wanted, latest().frame).snaps;
      }
      grip = gripOf(event);
    })
    .onTouchesMove((event) => {
      const from = grip;
      grip = gripOf(event);
      if (latest().isActive && from && grip?.fingers === from.fingers) move(grip, from);
    })
    .onTouchesUp((event) => {
      grip = gripOf(event);
    })
    .onFinalize(() => {
      grip = undefined;
      if (isMoved) latest().onMove({ ...wanted, ...snapped(wanted, latest().frame).place });
      isMoved = false;
    });

  const twoTaps = Gesture.Tap()
    .numberOfTaps(2)
    .maxDelay(BETWEEN_TAPS)
    .maxDistance(STILL)
    .runOnJS(true)
    .onEnd((_, isDone) => {
      if (!isDone) return;
      const { position, frame, onMove } = latest();
      const next = { ...position, ...afterTwoTaps(position, frame) };
      const shown = shownAs(next);
      const glides = keys.map((key) =>
        Animated.timing(values[key], { toValue: shown[key], duration: GLIDE, ...animationDriver }),
      );
      isGliding = true;
      Animated.parallel(glides).start(() => {
        isGliding = false;
      });
      onMove(next);
    });
  const tap = Gesture.Tap()
    .maxDistance(STILL)
    .runOnJS(true)
    .onEnd((_, isDone) => {
      if (isDone) latest().onPress();
    });

  return {
    values,
    /** Shows where the photo lies by now. */
    follow() {
      if (!isGliding) show(latest().position);
    },
    gesture: Gesture.Simultaneous(drag, Gesture.Exclusive(twoTaps, tap)),
  };
}
