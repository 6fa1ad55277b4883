// biome-ignore lint/style/noRestrictedImports: a toast keeps the device's own font and size
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { getToasts } from './slice';

/** Over the bottom of every screen, the newest message last. */
export function ToastManager() {
  const toasts = useAppSelector(getToasts);
  return (
    <View style={styles.overlay}>
      {toasts.map(({ id, message, backgroundColor, textColor }) => (
        <View key={id} role="alert" style={[styles.toast, { backgroundColor }]}>
          <Text style={[styles.message, { color: textColor }]}>{message}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  toast: { padding: 10, paddingBottom: 25 },
  message: { textAlign: 'center' },
});
