import { type GestureResponderEvent, Pressable, type PressableProps } from 'react-native';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';

/** A row or a card that ticks when it is pressed. What it shows is its name. */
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
