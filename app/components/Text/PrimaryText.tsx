/*
 * Draws text in one of the theme's Lato styles, picked by a `type` name. Size and spacing come
 * from a fixed table, colour and font from the current theme, and `ThemedText` flattens them
 * together with the caller's `style`.
 */
import { StyleSheet } from 'react-native';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { lato } from '@/components/theme/textStyles';
import { ThemedText, type ThemedTextProps } from './ThemedText';

const typeStyles = {
  body: lato.body,
  text: lato.body,
  // Names that screens share with `SecondaryText`.
  button: lato.body,
  'progress-button': lato.body,
  title: lato.header,
  header: lato.header,
  'header-1': lato.header,
  subtitle: lato.header2,
  'header-2': lato.header2,
  'header-3': lato.header3,
  'bold-title': lato.boldTitle,
  'body-bold': lato.bodyBold,
  link: lato.link,
  label: lato.label,
  'detail-text': lato.detailText,
  'detail-note': lato.detailNote,
  placeholder: lato.titlePlaceholder,
  'title-placeholder': lato.titlePlaceholder,
  'story-title': lato.storyTitle,
  'plus-icon-button': lato.plusIconButton,
};

/**
 * The keys of the table are the allowed names, so a new row above is all that a new type needs.
 */
export type PrimaryTextType = keyof typeof typeStyles;

export interface PrimaryTextProps extends ThemedTextProps {
  type?: PrimaryTextType;
}

/** Body texts, labels and most titles. */
export function PrimaryText({ type = 'body', style, ...textProps }: PrimaryTextProps) {
  const { base } = useThemedStyles(createStyles);
  // Later entries win: the theme's colour and font over the type's, and the caller's `style` over
  // both. `fill` travels in `textProps` and beats even that. The fallback is for a name that slips
  // past the compiler.
  return <ThemedText {...textProps} style={[typeStyles[type] ?? typeStyles.body, base, style]} />;
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    base: { color: table['themed-text'], fontFamily: table['font-family-LatoNoLigature'] },
  });
