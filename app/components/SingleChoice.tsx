import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceRing } from './ChoiceRing';
import { PressableHaptic } from './PressableHaptic';
import { PrimaryText } from './Text/PrimaryText';
import { useThemedStyles } from './theme/ThemeProvider';
import type { ThemeTable } from './theme/tables';

interface Choice<Value> {
  value: Value;
  label: string;
  /** A line below the label. */
  detail?: string;
  /** At the end of the row. A screen reader says its words too, unless there is a detail. */
  mark?: ReactNode;
}

interface SingleChoiceProps<Value> {
  /** What is asked: a screen reader says it before the choices. */
  label: string;
  choices: Choice<Value>[];
  /** Undefined while nothing is chosen. */
  value: Value | undefined;
  onChange: (value: Value) => void;
}

/** A few choices, all in sight, of which one counts. For a long list there is `OptionPicker`. */
export function SingleChoice<Value extends string | number>({
  label,
  choices,
  value: chosen,
  onChange,
}: SingleChoiceProps<Value>) {
  const styles = useThemedStyles(createStyles);
  return (
    <View role="radiogroup" accessibilityLabel={label} style={styles.group}>
      {choices.map(({ value, label: name, detail, mark }) => {
        const isChosen = value === chosen;
        return (
          <PressableHaptic
            key={value}
            role="radio"
            accessibilityLabel={detail && `${name}, ${detail}`}
            aria-checked={isChosen}
            onPress={() => onChange(value)}
            style={[styles.choice, isChosen && styles.chosen]}
          >
            <ChoiceRing isChosen={isChosen} />
            <View style={styles.words}>
              <PrimaryText>{name}</PrimaryText>
              {detail && <PrimaryText type="label">{detail}</PrimaryText>}
            </View>
            {mark}
          </PressableHaptic>
        );
      })}
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    group: { width: '100%', maxWidth: 500, alignSelf: 'center', gap: 8 },
    choice: {
      minHeight: 52,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 8,
      paddingHorizontal: 16,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: table['colors-border-1'],
    },
    chosen: { borderColor: table['colors-green'] },
    words: { flex: 1, gap: 2 },
  });
