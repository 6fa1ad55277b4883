import type { ComponentProps } from 'react';
import { Pressable as PlatformPressable } from 'react-native';

export type PressableProps = ComponentProps<typeof PlatformPressable>;

export const pressedLook = { opacity: 0.5 };

/** Whatever can be pressed answers the finger in this one way. A `style` that is a function draws its own answer. */
export function Pressable({ style, ...pressableProps }: PressableProps) {
  const answers = pressableProps.onPress || pressableProps.onLongPress;
  return (
    <PlatformPressable
      {...pressableProps}
      style={
        typeof style === 'function' ? style : ({ pressed }) => [style, pressed && answers && pressedLook]
      }
    />
  );
}
