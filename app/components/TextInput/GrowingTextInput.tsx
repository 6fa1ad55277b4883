/*
 * Draws a multi-line field under a row of two labels, the right one in the theme's button colour.
 * It builds on `TextInput` but draws the labels itself and hands `label` on for accessibility
 * only, so that it is not shown twice. The text is the caller's: `value` and `onChangeText` pass
 * straight through.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable, useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useResponsiveSize } from '@/components/theme/useResponsiveSize';
import { translate } from '@/core/texts/translate';
import { TextInput } from './TextInput';

interface GrowingTextInputProps {
  label: string;
  labelRight?: string;
  value?: string;
  onChangeText?: (text: string) => void;
  style?: StyleProp<TextStyle>;
}

/** A field for a message, as high as its text. */
export function GrowingTextInput({ label, labelRight, value, onChangeText, style }: GrowingTextInputProps) {
  const table = useTable();
  const styles = useThemedStyles(createStyles);
  // The font size and line height are set inline because they depend on this hook's function,
  // while `createStyles` is given nothing but the theme's table.
  const size = useResponsiveSize();
  return (
    <View style={styles.frame}>
      <View style={styles.labels}>
        <PrimaryText type="label">{label}</PrimaryText>
        <PrimaryText type="label" fill={table['button-1-color']}>
          {labelRight}
        </PrimaryText>
      </View>
      <TextInput
        multiline
        accessibilityLabel={label}
        testID="gift_message_input"
        placeholder={translate('app_common:message_placeholder')}
        value={value}
        onChangeText={onChangeText}
        style={[styles.field, { fontSize: size(1.5), lineHeight: size(1.8) }, style]}
      />
    </View>
  );
}

/** A browser's field keeps its height unless it is told otherwise; phones know nothing else. */
const growing = { fieldSizing: 'content' } as TextStyle;

/**
 * `field` lies over the field style of `TextInput`: text and background colour are replaced here
 * as a pair, since the dark text used there is meant for white. The border, the font and the
 * minimum height of 44 still come from there.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    frame: { marginVertical: 7 },
    labels: { flexDirection: 'row', justifyContent: 'space-between' },
    field: {
      ...growing,
      width: '100%',
      padding: 8,
      textAlignVertical: 'top',
      color: table['text-basic-color'],
      backgroundColor: table['card-detail-background-basic-color-1'],
    },
  });
