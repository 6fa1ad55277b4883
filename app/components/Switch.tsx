/*
 * Draws a row with a label, the platform's switch and, when given, a description below. The switch
 * shows the row's own state rather than the prop, so a flip is seen at once, whether or not the
 * caller stores what `onValueChange` told it.
 */
import { useState } from 'react';
import { Switch as PlatformSwitch, StyleSheet, type SwitchProps, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';

interface LabelledSwitchProps extends SwitchProps {
  label: string;
  description?: string;
}

/** A row that turns one thing on and off. It keeps its own state from the first `value` on. */
export function Switch({
  label,
  description,
  value = false,
  onValueChange,
  ...switchProps
}: LabelledSwitchProps) {
  const styles = useThemedStyles(createStyles);
  // `value` counts at the first render alone. A caller that must set the row anew has to mount it
  // again, for instance under another `key`.
  const [on, setOn] = useState(value);
  const flip = (next: boolean) => {
    // The caller hears of the change first; should its handler throw, the row's own state is left
    // as it was.
    onValueChange?.(next);
    setOn(next);
  };
  return (
    <View style={styles.surface}>
      <View style={styles.row}>
        <PrimaryText style={styles.label}>{label}</PrimaryText>
        <PlatformSwitch accessibilityLabel={label} {...switchProps} value={on} onValueChange={flip} />
      </View>
      {description && <PrimaryText style={styles.description}>{description}</PrimaryText>}
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    surface: { width: '100%', padding: 16, backgroundColor: table['background-basic-color-1'] },
    row: { flexDirection: 'row', alignItems: 'center' },
    label: { flex: 1 },
    description: { marginTop: 10, lineHeight: 17 },
  });
