/*
 * Draws a centred label on a mint background from the theme, with `SmallPill` handling the press
 * area and the pressed look.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ink } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { SmallPill } from './SmallPill';

interface ButtonTertiaryProps {
  children: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A small mint pill at the start of its row. */
export function ButtonTertiary({ children: label, onPress, style }: ButtonTertiaryProps) {
  const backgroundColor = useTable()['colors-mint-green'];
  return (
    <SmallPill label={label} onPress={onPress} pillStyle={[styles.pill, { backgroundColor }]} style={style}>
      <PrimaryText type="label" style={styles.label}>
        {label}
      </PrimaryText>
    </SmallPill>
  );
}

/**
 * `alignSelf` acts inside the press area of `SmallPill`: without it the pill would stretch across
 * the whole area. The label's ink is fixed and does not come from the theme table, unlike the
 * background.
 */
const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', minWidth: 180, padding: 4 },
  label: { paddingHorizontal: 16, textAlign: 'center', color: ink },
});
