/*
 * Draws an icon and a label in a wide pill, and leaves the sharing itself to the caller's
 * `onPress`. Without that handler the button is disabled, and background, icon and label all
 * change to the inactive colours.
 */
import { StyleSheet } from 'react-native';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';

interface ShareButtonProps {
  children: string;
  /** Without it the button is inactive. */
  onPress?: () => void;
}

/** Opens the device's sheet for sharing. */
export function ShareButton({ children: label, onPress }: ShareButtonProps) {
  const styles = useThemedStyles(createStyles);
  // The icon takes its colour as a prop, not as a style, so the colour is read out of the style
  // sheet and shared with the label.
  const color = onPress ? 'white' : styles.inactiveLabel.color;
  return (
    <PressableHaptic
      accessibilityRole="button"
      disabled={!onPress}
      onPress={onPress}
      style={[styles.pill, !onPress && styles.inactive]}
    >
      <VectorIcon icon="android-share" color={color} width={24} />
      <PrimaryText type="body-bold" numberOfLines={1} adjustsFontSizeToFit style={{ color }}>
        {label}
      </PrimaryText>
    </PressableHaptic>
  );
}

/**
 * The radius is half the height, which makes the ends full half circles. In a parent 400 wide the
 * pill is 300 wide; from about 533 on it stays at 400.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    pill: {
      height: 48,
      width: '75%',
      maxWidth: 400,
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 12,
      borderRadius: 24,
      backgroundColor: table['button-1-color'],
    },
    inactive: { backgroundColor: table['button-disabled'] },
    inactiveLabel: { color: table['text-inactive'] },
  });
