import { useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { animationDriver } from '@/platform/animationDriver';

/** How far below its resting place a sheet waits, and how far it goes down. */
const WAITING = 1000;
const GONE = 600;

const spring = { velocity: 1, tension: 2, friction: 8, ...animationDriver };

/** A sheet's way up and down. `onHidden` is called whenever a closing movement ends. */
export function useSheetMovement(onHidden?: () => void) {
  const [offset] = useState(() => new Animated.Value(WAITING));
  const [followFinger] = useState(() =>
    Animated.event([{ nativeEvent: { translationY: offset } }], animationDriver),
  );
  const [state, setState] = useState<'hidden' | 'open' | 'closing'>('hidden');
  const closing = useRef(false);
  const hidden = useRef(onHidden);

  // A sheet that its owner has taken away no longer reports: the owner is showing another by then. This has to
  // run before the animated view goes, which cuts the movement short.
  useLayoutEffect(() => {
    hidden.current = onHidden;
    return () => {
      hidden.current = undefined;
    };
  }, [onHidden]);

  const open = () => {
    Animated.spring(offset, { ...spring, toValue: 0 }).start();
    // Only now: a closing movement that this one has cut short has just hidden the sheet.
    setState('open');
  };

  const close = () => {
    if (closing.current) return;
    closing.current = true;
    setState((current) => (current === 'open' ? 'closing' : current));
    Animated.spring(offset, {
      ...spring,
      toValue: GONE,
      restSpeedThreshold: 1000,
      restDisplacementThreshold: 100,
    }).start(() => {
      closing.current = false;
      setState('hidden');
      hidden.current?.();
    });
  };

  return { offset, state, open, close, followFinger };
}
