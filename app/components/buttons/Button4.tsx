/*
 * Draws a centred label in a thinly bordered pill; `SmallPill` brings the press area, the button
 * role and the pressed look.
 */
import { StyleSheet } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { SmallPill } from './SmallPill';

/** A small outlined pill. */
export function Button4({ children: label, onPress }: { children: string; onPress?: () => void }) {
  const borderColor = useTable()['border-color-1'];
  return (
    <SmallPill label={label} onPress={onPress} pillStyle={[styles.pill, { borderColor }]}>
      <PrimaryText type="label" style={styles.label}>
        {label}
      </PrimaryText>
    </SmallPill>
  );
}

/**
 * The horizontal padding wins over the general one, so the pill has 4 above and below and 24 at
 * the sides.
 */
const styles = StyleSheet.create({
  pill: { padding: 4, paddingHorizontal: 24, borderWidth: 0.5 },
  label: { padding: 4, textAlign: 'center' },
});
