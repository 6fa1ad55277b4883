/*
 * Draws text in the theme's Josefin Sans, in one of a few mostly upper-case styles picked by
 * `type`. It works as `PrimaryText` does, but text shrinks to fit its box unless the caller passes
 * `adjustsFontSizeToFit={false}`.
 */
import { StyleSheet } from 'react-native';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { ThemedText, type ThemedTextProps } from './ThemedText';

/** Browsers and iPhones cut the accents of capitals in a line that is lower. */
const withAccents = (fontSize: number) => ({ fontSize, lineHeight: Math.round(fontSize * 1.4) });

/**
 * `withAccents` rounds 1.4 times the size to a whole line height: 14 gives 20, 28 gives 39 and 30
 * gives 42. The other types set no line height here.
 */
const typeStyles = StyleSheet.create({
  button: { ...withAccents(14), letterSpacing: 1, textTransform: 'uppercase' },
  header: { ...withAccents(30), letterSpacing: 1, textTransform: 'uppercase' },
  slogan: { ...withAccents(28), textTransform: 'uppercase' },
  'slogan-bold': { ...withAccents(30), letterSpacing: 1, textTransform: 'uppercase' },
  title: { fontSize: 20, letterSpacing: 1 },
  'small-caps': { fontSize: 12, letterSpacing: 1, textTransform: 'uppercase' },
  label: { fontSize: 7, letterSpacing: 2, textTransform: 'uppercase' },
  'progress-button': { fontSize: 11, textTransform: 'uppercase' },
});

export type SecondaryTextType = keyof typeof typeStyles;

export interface SecondaryTextProps extends ThemedTextProps {
  type?: SecondaryTextType;
}

/** Button labels and upper-case headers. */
export function SecondaryText({
  type = 'button',
  adjustsFontSizeToFit = true,
  style,
  ...textProps
}: SecondaryTextProps) {
  // The theme's style stands before the type's, the reverse of `PrimaryText`. No type sets a
  // colour or a font family, so the theme's hold; a type that did set one would win.
  const { base } = useThemedStyles(createStyles);
  return (
    <ThemedText
      {...textProps}
      adjustsFontSizeToFit={adjustsFontSizeToFit}
      style={[base, typeStyles[type] ?? typeStyles.button, style]}
    />
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    base: { color: table['themed-text'], fontFamily: table['font-family-Josefin_Sans'] },
  });
