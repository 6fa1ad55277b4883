import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { SecondaryText } from '@/components/Text/SecondaryText';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';

/** What the members of the family take from their callers. */
export interface PillButtonProps {
  /** The label. */
  children: string;
  /** Without it the button is inactive. */
  onPress?: () => void;
  isLoading?: boolean;
  haptic?: boolean;
  numberOfLines?: number;
  testID?: string;
  /** Laid over everything else. */
  style?: StyleProp<ViewStyle>;
}

/** What sets a member of the family apart. */
interface Look {
  color: ColorValue;
  pressedColor: ColorValue;
  inactiveColor: ColorValue;
  spinnerColor: ColorValue;
  labelStyle: StyleProp<TextStyle>;
  width: ViewStyle['width'];
}

interface PillProps extends PillButtonProps {
  look: Look;
  inactive?: boolean;
  onLongPress?: () => void;
}

export function PillButton({
  children: label,
  onPress,
  onLongPress,
  inactive = false,
  isLoading = false,
  haptic = true,
  numberOfLines = 1,
  testID,
  style,
  look,
}: PillProps) {
  const disabled = inactive || !onPress;
  const answering = (handler?: () => void) => () => {
    if (isLoading || !handler) return;
    if (haptic) triggerHapticFeedback();
    handler();
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={isLoading}
      disabled={disabled}
      onPress={answering(onPress)}
      onLongPress={onLongPress && answering(onLongPress)}
      testID={testID}
      style={({ pressed }) => [
        styles.pill,
        { width: look.width, backgroundColor: pressed ? look.pressedColor : look.color },
        disabled && { backgroundColor: look.inactiveColor },
        style,
      ]}
    >
      {isLoading ? (
        <Spinner size="small" color={look.spinnerColor} style={styles.spinner} />
      ) : (
        <SecondaryText
          numberOfLines={numberOfLines}
          style={[styles.label, numberOfLines > 1 && styles.severalLines, look.labelStyle]}
        >
          {label}
        </SecondaryText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: { height: 48, maxWidth: 400, borderRadius: 30, alignSelf: 'center', justifyContent: 'center' },
  spinner: { paddingHorizontal: 24 },
  // Nothing above and below: Android counts the highest letter of the font, and shrinks a label that has less room.
  label: { paddingHorizontal: 14, fontWeight: 'bold', textAlign: 'center' },
  severalLines: { paddingVertical: 4, lineHeight: 18 },
});
