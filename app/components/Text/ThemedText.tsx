import { type ColorValue, StyleSheet, type TextProps } from 'react-native';
import { inWeight } from '@/components/fonts/inWeight';
import { Text } from '@/platform/text';

export interface ThemedTextProps extends TextProps {
  /** The colour, whatever `style` says. */
  fill?: ColorValue;
}

/** What the three text components of the theme share. */
export function ThemedText({ fill, style, ...textProps }: ThemedTextProps) {
  return (
    <Text
      accessibilityRole={textProps.onPress && 'link'}
      {...textProps}
      textBreakStrategy="simple"
      style={inWeight(StyleSheet.flatten([style, fill ? { color: fill } : undefined]))}
    />
  );
}
