/*
 * Puts an icon in a pressable box that is taken out of the layout, so it can cover part of a field
 * without moving it. The caller's `style` says where it lies, and `label` reaches assistive
 * technology only.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { OutlineIcon, type OutlineIconName } from '@/components/Icons/OutlineIcon';
import { Pressable } from '@/components/Pressable';

interface FieldButtonProps {
  label: string;
  icon: OutlineIconName;
  color: string;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/** A small button that lies over a field. */
export const FieldButton = ({ label, icon, color, onPress, style }: FieldButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.button, style]}
  >
    <OutlineIcon name={icon} size={25} fill={color} />
  </Pressable>
);

/**
 * Unstretched, the box leaves 9.5 points on each side of the icon: (44 - 25) / 2.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
