/*
 * Draws a label, and on request a checkmark, in a pill coloured by the theme. `SmallPill` handles
 * the press area and tells when the pill is pressed; this component adds the haptic feedback and
 * its own pressed colour.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CheckmarkIcon } from '@/components/Icons/CheckmarkIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable, useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { SmallPill } from './SmallPill';

interface Button5Props {
  children: string;
  onPress?: () => void;
  icon?: 'none' | 'checkmark';
  /**
   * `SmallPill` lays it over the pill and its pressed look, so a background given here also hides
   * the pressed colour.
   */
  style?: StyleProp<ViewStyle>;
}

/** A small pill that can say that something is done. */
export function Button5({ children: label, onPress, icon = 'none', style }: Button5Props) {
  const table = useTable();
  const styles = useThemedStyles(createStyles);
  // `SmallPill` gives no haptic feedback of its own, so it is triggered here, before the caller's
  // handler runs.
  const press = () => {
    triggerHapticFeedback();
    onPress?.();
  };
  return (
    <SmallPill
      label={label}
      onPress={press}
      pillStyle={styles.pill}
      pressedStyle={styles.pressed}
      style={style}
    >
      {icon === 'checkmark' && <CheckmarkIcon stroke={table['button-3-color-label']} style={styles.icon} />}
      <PrimaryText type="body-bold" style={styles.label}>
        {label}
      </PrimaryText>
    </SmallPill>
  );
}

/**
 * The checkmark is positioned absolutely and takes no room in the layout, so the label stays
 * centred with or without it.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    pill: {
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 0.5,
      borderColor: '#DFDFDF',
      backgroundColor: table['button-3-color'],
    },
    pressed: { backgroundColor: table['button-3-color-pressed'] },
    icon: { position: 'absolute', left: 16 },
    label: { paddingHorizontal: 24, color: table['button-3-color-label'] },
  });
