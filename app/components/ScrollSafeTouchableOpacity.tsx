import { useRef } from 'react';
import { type GestureResponderEvent, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** In points: a finger that has moved as far was scrolling. */
const SCROLLS = 0.5;

/** For lists that scroll. */
export function ScrollSafeTouchableOpacity({ onPress, ...touchableProps }: TouchableOpacityProps) {
  const pressedAt = useRef({ pageX: 0, pageY: 0 });

  const onPressIn = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    pressedAt.current = { pageX, pageY };
  };
  const onRelease = (event: GestureResponderEvent) => {
    const { pageX, pageY } = event.nativeEvent;
    const moved = (from: number, to: number) => Math.abs(to - from) >= SCROLLS;
    // A key has no place, and so does not move.
    if (moved(pressedAt.current.pageX, pageX) || moved(pressedAt.current.pageY, pageY)) return;
    onPress?.(event);
  };
  // Without a delay: a short press would begin only where it ends.
  return <TouchableOpacity delayPressIn={0} onPressIn={onPressIn} onPress={onRelease} {...touchableProps} />;
}
