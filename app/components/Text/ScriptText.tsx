import { StyleSheet } from 'react-native';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { script } from '@/components/theme/textStyles';
import { ThemedText, type ThemedTextProps } from './ThemedText';

interface ScriptTextProps extends ThemedTextProps {
  type?: 'header-1' | 'header-2';
}

/** Titles in handwriting. Its letters reach beyond their width, and phones draw nothing outside of a text's box. */
export function ScriptText({ type, style, ...textProps }: ScriptTextProps) {
  const { base } = useThemedStyles(createStyles);
  const size = type === 'header-2' ? script.header2 : script.header1;
  return <ThemedText {...textProps} style={[size, base, style]} />;
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    base: {
      alignSelf: 'stretch',
      textAlign: 'center',
      color: table['themed-text'],
      fontFamily: table['font-family-Yellowtail'],
    },
  });
