/*
 * Draws a field's label and, at the right end of the same row, the count of characters left.
 * Either may be absent. The count is compared with `undefined`, so a full field still shows its 0.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';

interface FieldLabelProps {
  label?: string;
  /** How many characters still fit; not shown without it. */
  remaining?: number;
  style?: StyleProp<TextStyle>;
}

/** The row above a field. */
export const FieldLabel = ({ label, remaining, style }: FieldLabelProps) => (
  <View style={styles.row}>
    {label ? (
      <PrimaryText type="label" style={[styles.label, style]}>
        {label}
      </PrimaryText>
    ) : null}
    {remaining !== undefined && (
      <PrimaryText type="detail-text" style={[styles.label, style, styles.counter]}>
        {translate('app_common:characters_remaining', { remaining })}
      </PrimaryText>
    )}
  </View>
);

/**
 * `counter` takes the width the label leaves, which brings its right-aligned text to the row's end
 * even without a label. It stands after the caller's `style` and so keeps its alignment.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  label: { marginBottom: 14 },
  counter: { flex: 1, paddingTop: 4, textAlign: 'right' },
});
