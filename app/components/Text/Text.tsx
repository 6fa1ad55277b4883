/*
 * Text in the body colour, which is read once as the module loads; the caller's `style` wins.
 */
import { Text as PlatformText, StyleSheet, type TextProps } from 'react-native';
import { getColor } from '@/components/theme/colors';

export const Text = ({ style, ...textProps }: TextProps) => (
  <PlatformText {...textProps} style={[styles.text, style]} />
);

const styles = StyleSheet.create({
  text: { color: getColor('BODY_TEXT'), fontSize: 18, lineHeight: 26 },
});
