/*
 * Draws the bar shown during selection: a bin, the number of selected photos and a way to cancel.
 * It has no state and asks no questions; both buttons just call the parent.
 */
import { StyleSheet, View } from 'react-native';
import { TrashIcon } from '@/components/Icons/TrashIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

interface SelectionBarProps {
  count: number;
  /**
   * Can be called with a count of 0, as the bin is not disabled then. The parent has to deal with
   * that.
   */
  onDelete: () => void;
  onCancel: () => void;
}

export function SelectionBar({ count, onDelete, onCancel }: SelectionBarProps) {
  const table = useTable();
  // Counts of 0 and 1 share the first text, 2 and more take the other.
  const label = count > 1 ? 'app_inbox:PhotosSelected.label' : 'app_inbox:PhotoSelected.label';
  return (
    <View style={[styles.bar, { borderTopColor: table['border-color'] }]}>
      <PressableHaptic
        accessibilityLabel={translate('app_inbox:DeletePhotos.alert.title')}
        onPress={onDelete}
        style={styles.button}
      >
        <TrashIcon stroke={table['themed-text']} />
      </PressableHaptic>
      <PrimaryText aria-live="polite">{translate(label, { count })}</PrimaryText>
      <PressableHaptic onPress={onCancel} style={styles.button}>
        <PrimaryText type="body-bold">{translate('app_common:cancel')}</PrimaryText>
      </PressableHaptic>
    </View>
  );
}

/**
 * Both buttons have the same minimum width, which keeps the count near the middle although a bin
 * is narrower than a word.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  button: {
    minWidth: 90,
    minHeight: 52,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
