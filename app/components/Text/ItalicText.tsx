import { StyleSheet, Text, type TextProps } from 'react-native';

/** Upright in spite of its name, which is that of the slogans it was drawn for. */
export const ItalicText = ({ style, ...textProps }: TextProps) => (
  <Text {...textProps} style={[styles.text, style]} />
);

const styles = StyleSheet.create({ text: { fontSize: 28, lineHeight: 33 } });
