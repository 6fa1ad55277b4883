import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from './Pressable';
import { Spinner } from './Spinner';
import { PrimaryText, type PrimaryTextType } from './Text/PrimaryText';

interface TextLinkProps {
  children: string;
  onPress: () => void;
  /** A link leads to another place; whatever else happens is a button's work. */
  role?: 'button' | 'link';
  /** Shows a spinner in its place and takes no presses. */
  isBusy?: boolean;
  type?: PrimaryTextType;
  color?: ColorValue;
  /** Of the pressable area, which is as high as a thumb needs. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Underlined words to press. */
export const TextLink = ({
  children: label,
  onPress,
  role = 'button',
  isBusy = false,
  type = 'link',
  color,
  style,
  testID,
}: TextLinkProps) => (
  <Pressable
    role={role}
    accessibilityLabel={label}
    aria-busy={isBusy}
    onPress={isBusy ? undefined : onPress}
    testID={testID}
    style={[styles.area, style]}
  >
    {isBusy ? (
      <Spinner color={color} />
    ) : (
      <PrimaryText type={type} fill={color} style={styles.label}>
        {label}
      </PrimaryText>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  area: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center', textDecorationLine: 'underline' },
});
