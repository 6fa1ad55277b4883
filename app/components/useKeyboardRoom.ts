import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from '@/platform/device';
import { keyboard } from '@/platform/keyboard';

/** How much of the screen's foot the keyboard covers, with the system's bar below it. */
export function useKeyboardHeight(): number {
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  useEffect(() => keyboard.onHeight(setHeight), []);
  // Android counts from above its navigation bar, under which the page goes on.
  return height > 0 && platformName() === 'android' ? height + bottom : height;
}

/** What a scrolling page leaves free for the keyboard: nothing on iOS, whose scroll views make room themselves. */
export function useKeyboardRoom(): number {
  const height = useKeyboardHeight();
  return platformName() === 'ios' ? 0 : height;
}
