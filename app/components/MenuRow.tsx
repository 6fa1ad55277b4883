/*
 * Builds a pressable row from an icon, a label and a mark at its end. It is separate from the
 * `MenuRow` in the Menu folder: that one takes its layout from the theme's shared styles and knows
 * a busy state and a line of detail, while this one has styles of its own and fades while it is
 * pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BitmapIcon, type BitmapIconName } from './Icons/BitmapIcon';
import { PressableHaptic } from './PressableHaptic';
import { PrimaryText } from './Text/PrimaryText';

interface MenuRowProps {
  icon: BitmapIconName | ReactNode;
  label: string;
  onPress: () => void;
  /** An external link leaves the app. */
  trailing?: 'chevron_right' | 'external_link' | 'none';
  /** Of icon and label; the label is bold then. */
  color?: string;
}

/**
 * Any string counts as the name of a bitmap and gets the tint; another node is rendered as it is
 * and has to bring its own colour.
 */
const isName = (icon: MenuRowProps['icon']): icon is BitmapIconName => typeof icon === 'string';

/** One entry of a menu or a settings page. */
export const MenuRow = ({ icon, label, onPress, trailing = 'chevron_right', color }: MenuRowProps) => (
  <PressableHaptic onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <View style={styles.icon}>
      {isName(icon) ? <BitmapIcon icon={icon} tintColor={color} iconStyle={styles.picture} /> : icon}
    </View>
    <PrimaryText type={color ? 'body-bold' : 'body'} fill={color} style={styles.label}>
      {label}
    </PrimaryText>
    {trailing !== 'none' && <BitmapIcon icon={trailing} iconStyle={styles.trailing} />}
  </PressableHaptic>
);

/**
 * The icon's column is wider than the picture, 28 against 26, and the same in each row, so labels
 * line up. The label's `flex: 1` pushes the trailing mark to the end.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 12 },
  pressed: { opacity: 0.5 },
  icon: { width: 28, alignItems: 'center' },
  picture: { width: 26, height: 26 },
  label: { flex: 1, fontSize: 16, letterSpacing: 0.2 },
  trailing: { width: 16, height: 16, opacity: 0.45 },
});
