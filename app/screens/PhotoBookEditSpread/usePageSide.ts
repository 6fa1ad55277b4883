import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import {
  type PanGestureHandlerGestureEvent,
  type PanGestureHandlerStateChangeEvent,
  State,
} from 'react-native-gesture-handler';
import { trackEvent } from '@/core/analytics/tracker';
import { animationDriver } from '@/platform/animationDriver';

/** A longer way of the finger shows the other page. */
const TURNS = 50;
const LONGEST = 100;

/** Which page of a spread is in the middle: 0 for the left one, 1 for the right one. */
export function usePageSide(photoBookId: string, pageSide?: string) {
  const [side, setSide] = useState(pageSide === 'left' ? 0 : 1);
  /** From 0 for the left page to 100 for the right one. */
  const [position] = useState(() => new Animated.Value(100 * side));

  useEffect(() => {
    trackEvent('spread_page_selected', { page: side === 0 ? 'left' : 'right', photoBookId });
    Animated.spring(position, { toValue: 100 * side, ...animationDriver }).start();
  }, [side, position, photoBookId]);

  /** The page gives way to the finger a little before it is turned. */
  const followFinger = ({ nativeEvent }: PanGestureHandlerGestureEvent) => {
    const way = Math.max(-LONGEST, Math.min(LONGEST, nativeEvent.translationX));
    if (way > TURNS && side === 1) setSide(0);
    else if (way < -TURNS && side === 0) setSide(1);
    else if (Math.abs(way) <= TURNS) position.setValue(100 * side - 0.1 * way);
  };
  const letGo = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    if (nativeEvent.oldState !== State.ACTIVE) return;
    Animated.spring(position, { toValue: 100 * side, ...animationDriver }).start();
  };
  return { side, setSide, position, followFinger, letGo };
}
