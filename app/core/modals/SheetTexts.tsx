import { StyleSheet } from 'react-native';
import { PrimaryText, type PrimaryTextProps } from '@/components/Text/PrimaryText';
import { SecondaryText } from '@/components/Text/SecondaryText';
import { useTable } from '@/components/theme/ThemeProvider';

export const SheetTitle = ({ children }: { children: string }) => (
  <SecondaryText role="heading" type="slogan" fill={useTable()['colors-green']} style={styles.text}>
    {children}
  </SecondaryText>
);

export const SheetText = ({ style, ...textProps }: PrimaryTextProps) => (
  <PrimaryText type="header" {...textProps} style={[styles.text, style]} />
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
