/*
 * Shows the logo image in a tint and a size that depend on each other. With a `tintColor` the
 * flags choose among the fixed sizes; without one the theme's tint applies, the two onboarding
 * flags have no effect, and `style` is laid over the usual or small size.
 */
import { Image, type ImageProps, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import logo from '@/assets/images/fotella-logo.png';
import { useTable } from '@/components/theme/ThemeProvider';

interface FotellaLogoProps extends Omit<ImageProps, 'source' | 'style'> {
  /** Instead of the appearance's own; such a logo keeps its size whatever `style` says. */
  tintColor?: string;
  onboarding?: boolean;
  updatesOnboarding?: boolean;
  small?: boolean;
  style?: StyleProp<ImageStyle>;
}

export function FotellaLogo({
  tintColor,
  onboarding,
  updatesOnboarding,
  small,
  style,
  ...imageProps
}: FotellaLogoProps) {
  const table = useTable();
  const usual = small ? styles.small : styles.usual;
  // The first flag that is set wins: `onboarding` together with `small` gives 125 by 50, not 85 by
  // 22.
  const fixed = (onboarding && styles.onboarding) || (updatesOnboarding && styles.updatesOnboarding) || usual;
  // The label stands before the spread and can be replaced by the caller; source, tint and size
  // stand after it and cannot.
  return (
    <Image
      accessibilityLabel="fotella"
      {...imageProps}
      source={logo}
      resizeMode="contain"
      tintColor={tintColor ?? table['logo-tint-color']}
      style={tintColor ? fixed : [usual, style]}
    />
  );
}

const styles = StyleSheet.create({
  usual: { width: '100%', height: '80%' },
  small: { width: 85, height: 22 },
  onboarding: { width: 125, height: 50 },
  updatesOnboarding: { width: 100, height: 25 },
});
