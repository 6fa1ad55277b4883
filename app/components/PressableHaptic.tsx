import type { GestureResponderEvent } from 'react-native';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { Pressable, type PressableProps } from './Pressable';

/** A row or a card that ticks and fades when it is pressed. What it shows is its name. */
export function PressableHaptic({ onPress, ...pressableProps }: PressableProps) {
  const tickAndPress = (event: GestureResponderEvent) => {
    triggerHapticFeedback();
    onPress?.(event);
  };
  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : undefined}
      {...pressableProps}
      onPress={onPress && tickAndPress}
    />
  );
}
