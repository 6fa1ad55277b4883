/*
 * Draws a round button with one of three things in it: a spinner while loading, a checkmark while
 * editing, or else a plus. Loading goes before editing and also drops presses.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EditToolIcon } from '@/components/Icons/EditToolIcon';
import { OutlineIcon } from '@/components/Icons/OutlineIcon';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { getColor } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';

interface CircleAddButtonProps {
  /**
   * Required, since the button shows no text that a screen reader could read out.
   */
  accessibilityLabel: string;
  size?: 'normal' | 'small';
  isLoading?: boolean;
  isEditing?: boolean;
  onPress?: () => void;
  /**
   * Goes to the visible disc, not to the press area around it.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * `disc` is a diameter. The radius of 30 in the styles keeps discs round up to 60; a larger one
 * would need a larger radius too.
 */
const sizes = {
  normal: { disc: 54, plus: 20, checkmark: 40 },
  small: { disc: 40, plus: 15, checkmark: 30 },
};

/** Adds something, and confirms it while it is edited. */
export function CircleAddButton({
  accessibilityLabel,
  size = 'normal',
  isLoading = false,
  isEditing = false,
  onPress,
  style,
}: CircleAddButtonProps) {
  const table = useTable();
  const { disc, plus, checkmark } = sizes[size];
  const mark = isEditing ? (
    <OutlineIcon name="checkmark-outline" size={checkmark} fill={table['icon-fill']} />
  ) : (
    <EditToolIcon style={{ width: plus, height: plus }} />
  );
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={isLoading}
      onPress={isLoading ? undefined : onPress}
      style={styles.area}
    >
      <View style={[styles.disc, { width: disc, height: disc }, style]}>
        {isLoading ? <Spinner size="small" color={getColor('BODY_TEXT')} /> : mark}
      </View>
    </Pressable>
  );
}

/**
 * The area is at least 44 each way: the small disc of 40 gets 2 more on each side, while the
 * normal one of 54 makes the area grow with it.
 */
const styles = StyleSheet.create({
  area: {
    alignSelf: 'flex-start',
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: getColor('TINT_GREEN'),
  },
});
