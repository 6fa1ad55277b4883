/*
 * A field that shows the chosen option and, when pressed, mounts a sheet listing them all. The
 * choice belongs to the caller: a press in `OptionList` goes up through `onChoose` to `onChange`,
 * and the field changes once the new `value` comes back down. The field itself remembers only
 * whether the sheet is open. `OptionSheet` can also be used without the field; it is visible for
 * as long as it is rendered, so whoever renders it has to take it away again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, ScrollView, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/Pressable';
import { translate } from '@/core/texts/translate';
import { backKey } from '@/platform/backKey';
import { VectorIcon } from './Icons/VectorIcon';
import { Spinner } from './Spinner';
import { PrimaryText } from './Text/PrimaryText';
import { FieldLabel } from './TextInput/FieldLabel';
import { useThemedStyles } from './theme/ThemeProvider';
import type { ThemeTable } from './theme/tables';
import { useModality } from './useModality';

/**
 * `value` is the identity of an option: it is the key of its row and is compared to find the
 * chosen one. It has to be unique in a list, or several rows would show as checked while the field
 * takes the label of the first match.
 */
export interface Option {
  label: string;
  value: string;
}

interface OptionPickerProps {
  label: string;
  /**
   * Stands in the field while nothing is chosen, and first in the list to take a choice back. Without it, one of the
   * options is always chosen.
   */
  placeholder?: string;
  /**
   * With a `placeholder`, a row for it is put in front of these, so none of them may have the same
   * value as that row.
   */
  options: Option[];
  /** Empty when nothing is chosen. */
  value: string;
  /**
   * Also called when the option that is already chosen is pressed again; nothing here compares the
   * old value with the new.
   */
  onChange: (value: string) => void;
  /** Shows a spinner in the field and takes no presses. */
  isBusy?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  accessibilityHint?: string;
  testID?: string;
}

/** A field whose value is one of a list. */
export function OptionPicker({
  label,
  placeholder,
  options,
  value,
  onChange,
  isBusy = false,
  labelStyle,
  ...fieldProps
}: OptionPickerProps) {
  const styles = useThemedStyles(createStyles);
  const [isOpen, setOpen] = useState(false);
  // A value that matches none of the options counts as nothing chosen. With the single option
  // Red/`r`, a value of `x` and the placeholder "Colour", `chosen` is undefined and the field
  // reads "Colour" in the placeholder's style.
  const chosen = options.find((option) => option.value === value);
  const shown = chosen?.label ?? placeholder ?? '';
  return (
    <View style={styles.frame}>
      <FieldLabel label={label} style={labelStyle} />
      <Pressable
        {...fieldProps}
        accessibilityRole="button"
        accessibilityLabel={`${label}: ${shown}`}
        aria-expanded={isOpen}
        aria-busy={isBusy}
        onPress={isBusy ? undefined : () => setOpen(true)}
        style={styles.field}
      >
        <PrimaryText style={chosen ? styles.value : styles.placeholder}>{shown}</PrimaryText>
        {isBusy ? (
          <Spinner size="small" />
        ) : (
          <VectorIcon icon="expand_more" width={16} height={16} color={styles.mark.color} />
        )}
      </Pressable>
      {isOpen && (
        <OptionSheet
          label={label}
          options={placeholder === undefined ? options : [{ label: placeholder, value: '' }, ...options]}
          value={value}
          onChoose={(next) => {
            // Closing is done here because the sheet never closes itself; it only reports the
            // press.
            setOpen(false);
            onChange(next);
          }}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  );
}

interface OptionSheetProps {
  label: string;
  options: Option[];
  /** The one that was chosen before. */
  value?: string;
  /**
   * Gets the `value` of the pressed row. The sheet stays up until its owner stops rendering it.
   */
  onChoose: (value: string) => void;
  /** It is left without a choice. */
  onClose: () => void;
}

/** Options to choose from, over the whole screen. */
export const OptionSheet = (sheetProps: OptionSheetProps) => (
  <Modal aria-label={sheetProps.label} transparent animationType="fade" onRequestClose={sheetProps.onClose}>
    {/* It reaches to the foot of the screen, which the page around it may have left free of the system's bar. */}
    <SafeAreaProvider>
      <OptionList {...sheetProps} />
    </SafeAreaProvider>
  </Modal>
);

/**
 * A component of its own because `useSafeAreaInsets` reads the nearest provider above it, and that
 * is the one `OptionSheet` renders. Called in `OptionSheet` itself, the hook would look past that
 * provider.
 */
function OptionList({ label, options, value: current, onChoose, onClose }: OptionSheetProps) {
  const styles = useThemedStyles(createStyles);
  // Added to the padding below the last option, so that it can scroll clear of the system's bar:
  // an inset of 34 gives 34 + 16 = 50.
  const { bottom } = useSafeAreaInsets();
  // Constantly true, since the list is mounted only while it is open.
  const view = useModality(true, onClose);
  // An effect event, so the listener that is registered once still calls the `onClose` of the
  // latest render.
  const onBack = useEffectEvent(() => {
    onClose();
    return true;
  });
  // What `onBack` returns becomes the effect's cleanup, so the listener lasts exactly as long as
  // the list is mounted.
  useEffect(() => backKey.onBack(() => onBack()), []);

  return (
    <View ref={view} style={styles.layer}>
      <Pressable aria-hidden tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
      <View style={styles.sheet}>
        <View style={styles.header}>
          <PrimaryText type="body-bold" accessibilityRole="header" style={styles.title}>
            {label}
          </PrimaryText>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
            onPress={onClose}
            style={styles.close}
          >
            <VectorIcon icon="close" width={20} height={20} color={styles.title.color} />
          </Pressable>
        </View>
        <ScrollView
          role="radiogroup"
          aria-label={label}
          contentContainerStyle={{ paddingBottom: bottom + 16 }}
        >
          {options.map(({ label: name, value }) => (
            <Pressable
              key={value}
              role="radio"
              aria-checked={value === current}
              onPress={() => onChoose(value)}
              style={[styles.option, value === current && styles.chosen]}
            >
              <PrimaryText style={value === current && styles.value}>{name}</PrimaryText>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * Serves both the field and the list: `value` colours the chosen label in each. `mark` and `title`
 * are also read for their colour alone, which the icons need as a prop. In `sheet`, the automatic
 * top margin pushes it to the foot of the layer, and the maximum height makes a long list scroll.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    frame: { alignSelf: 'center', width: '100%', maxWidth: 500, marginVertical: 7 },
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 44,
      paddingHorizontal: 8,
      borderWidth: 1,
      borderRadius: 5,
      borderColor: table['colors-border'],
      backgroundColor: table['colors-white'],
    },
    mark: { color: table['colors-inactive'] },
    value: { color: table['text-color-dark'] },
    placeholder: { color: table['text-placeholder'] },
    layer: { flex: 1, backgroundColor: 'rgba(0,0,0,0.4)' },
    sheet: {
      maxHeight: '60%',
      marginTop: 'auto',
      borderTopLeftRadius: 28,
      borderTopRightRadius: 28,
      backgroundColor: table['background-basic-color-2'],
    },
    header: { flexDirection: 'row', alignItems: 'center', paddingTop: 12, paddingLeft: 24, paddingRight: 12 },
    title: { flex: 1, color: table['themed-text'] },
    close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
    option: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 24 },
    chosen: { backgroundColor: table['colors-mint-green'] },
  });
