/*
 * Draws a pill with a label and a chevron, and reports presses to its caller, who has to show the
 * choice itself. While loading, a spinner takes the place of the label and the checkmark, and
 * presses are dropped, but the chevron stays.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Chevron } from '@/components/Chevron';
import { CheckmarkIcon } from '@/components/Icons/CheckmarkIcon';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { SecondaryText } from '@/components/Text/SecondaryText';
import { useTable, useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';

interface ButtonPulldownProps {
  /**
   * A plain string, because it is also the accessibility label: the button keeps its name while
   * the spinner hides the text.
   */
  children: string;
  onPress?: () => void;
  isLoading?: boolean;
  icon?: 'none' | 'checkmark';
  /**
   * Comes last in the list, so it also wins over the pressed colour.
   */
  style?: StyleProp<ViewStyle>;
}

/** Opens a choice below it. */
export function ButtonPulldown({
  children: label,
  onPress,
  isLoading = false,
  icon = 'none',
  style,
}: ButtonPulldownProps) {
  const table = useTable();
  const styles = useThemedStyles(createStyles);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={isLoading}
      onPress={isLoading ? undefined : onPress}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed, style]}
    >
      {isLoading ? (
        <Spinner style={styles.spinner} />
      ) : (
        <>
          {icon === 'checkmark' && (
            <CheckmarkIcon stroke={table['button-3-color-label']} style={styles.icon} />
          )}
          <SecondaryText numberOfLines={1} style={styles.label}>
            {label}
          </SecondaryText>
        </>
      )}
      <Chevron angle={270} color={table['colors-green']} chevronWidth={30} chevronHeight={30} />
    </Pressable>
  );
}

/**
 * The label may shrink, so a long one is cut to its single line instead of pushing the chevron
 * out. At the minimum width of 200, the borders and the padding leave 150 for label and chevron.
 * The checkmark lies outside this row and takes none of it.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 48,
      minWidth: 200,
      paddingHorizontal: 24,
      borderWidth: 1,
      borderRadius: 30,
      borderColor: table['colors-border'],
      backgroundColor: table['button-3-color'],
    },
    pressed: { backgroundColor: table['button-3-color-pressed'] },
    spinner: { paddingHorizontal: 24 },
    icon: { position: 'absolute', left: 16 },
    label: {
      flexShrink: 1,
      padding: 8,
      paddingHorizontal: 24,
      fontWeight: 'bold',
      color: table['button-3-color-label'],
    },
  });
