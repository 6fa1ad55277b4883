import { useEffect } from 'react';
// biome-ignore lint/style/noRestrictedImports: a toast keeps the device's own font and size
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/components/useKeyboardRoom';
import { announce } from '@/core/device/announce';
import { useAppSelector } from '@/core/store/hooks';
import { getToasts, type Toast as ToastRecord } from './slice';

/** Below the words of a toast. */
const FOOT = 25;

/** Over the bottom of every screen, above the keyboard and the system's bar, the newest message last. */
export function ToastManager() {
  const toasts = useAppSelector(getToasts);
  const keyboardHeight = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();
  // The last toast reaches down behind the system's bar.
  const lastFoot = keyboardHeight > 0 ? FOOT : Math.max(FOOT, bottom + 10);
  return (
    <View accessibilityLiveRegion="polite" style={[styles.overlay, { bottom: keyboardHeight }]}>
      {toasts.map((toast, place) => (
        <Toast key={toast.id} {...toast} foot={place === toasts.length - 1 ? lastFoot : FOOT} />
      ))}
    </View>
  );
}

function Toast({ message, backgroundColor, textColor, foot }: ToastRecord & { foot: number }) {
  useEffect(() => announce(message), [message]);
  return (
    <View role="alert" style={[styles.toast, { backgroundColor, paddingBottom: foot }]}>
      <Text style={[styles.message, { color: textColor }]}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', right: 0, left: 0, pointerEvents: 'none' },
  toast: { padding: 10 },
  message: { textAlign: 'center' },
});
