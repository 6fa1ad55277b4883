// biome-ignore lint/style/noRestrictedImports: shown when the app's own texts have not loaded, or have failed
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { ColorScheme } from '@/platform/appearance/types';

interface PlainMessageProps {
  title: string;
  body: string;
  button: string;
  onPress: () => void;
  colorScheme: ColorScheme;
}

/** A whole screen that needs nothing of the app but this file. */
export function PlainMessage({ title, body, button, onPress, colorScheme }: PlainMessageProps) {
  const dark = colorScheme === 'dark';
  const text = { color: dark ? '#FFFFFF' : '#333333' };
  return (
    <View style={[styles.screen, { backgroundColor: dark ? '#121212' : '#FFFFFF' }]}>
      <Text accessibilityRole="header" style={[styles.title, text]}>
        {title}
      </Text>
      <Text style={[styles.body, text]}>{body}</Text>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.label}>{button}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 16 },
  title: { fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  body: { fontSize: 16, lineHeight: 24, textAlign: 'center', maxWidth: 360 },
  button: {
    minHeight: 48,
    minWidth: 200,
    marginTop: 8,
    paddingHorizontal: 24,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#0F776B',
  },
  pressed: { opacity: 0.5 },
  label: { color: '#FFFFFF', fontSize: 16, fontWeight: 'bold' },
});
