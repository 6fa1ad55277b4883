import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable, pressedLook } from '@/components/Pressable';

interface SmallPillProps {
  label: string;
  onPress?: () => void;
  pillStyle: StyleProp<ViewStyle>;
  pressedStyle?: ViewStyle;
  /** The caller's, laid over the others. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A pill that is lower than a thumb needs: it answers above and below itself too. */
export const SmallPill = ({
  label,
  onPress,
  pillStyle,
  pressedStyle = pressedLook,
  style,
  children,
}: SmallPillProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={() => styles.area}
  >
    {({ pressed }) => (
      <View style={[styles.pill, pillStyle, pressed && pressedStyle, style]}>{children}</View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  area: { minHeight: 44, justifyContent: 'center' },
  pill: { borderRadius: 30 },
});
