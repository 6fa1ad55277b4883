import type { ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppleIcon, EmailIcon, GoogleIcon } from '@/components/Icons/SignInIcons';
import { PressableHaptic } from '@/components/PressableHaptic';
import { SecondaryText } from '@/components/Text/SecondaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import type { SignInOption } from './lastSignInOption';

interface Look {
  Icon: ComponentType<{ color: string }>;
  label: string;
}

const looks: Record<SignInOption, Look> = {
  apple: { Icon: AppleIcon, label: 'app_components:button.login_with.apple' },
  google: { Icon: GoogleIcon, label: 'app_components:button.login_with.google' },
  email: { Icon: EmailIcon, label: 'app_components:SignUpWithEmailButton.label' },
};

interface SignInButtonProps {
  option: SignInOption;
  isBusy?: boolean;
  onPress: () => void;
}

export function SignInButton({ option, isBusy = false, onPress }: SignInButtonProps) {
  const table = useTable();
  const { Icon, label } = looks[option];
  const [background, ink] =
    option === 'email'
      ? [table['button-1-color'], 'white']
      : [table['button-social'], table['themed-text-opposite']];
  return (
    <PressableHaptic
      accessibilityLabel={translate(label)}
      aria-busy={isBusy}
      onPress={onPress}
      style={({ pressed }) => [styles.pill, { backgroundColor: background }, pressed && styles.pressed]}
    >
      <Icon color={ink} />
      {isBusy ? (
        <ActivityIndicator color={ink} style={styles.middle} />
      ) : (
        <SecondaryText numberOfLines={1} fill={ink} style={[styles.middle, styles.label]}>
          {translate(label)}
        </SecondaryText>
      )}
      <View style={styles.balance} />
    </PressableHaptic>
  );
}

const ICON_WIDTH = 20;

const styles = StyleSheet.create({
  pill: {
    width: '100%',
    minWidth: 180,
    maxWidth: 400,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 30,
  },
  pressed: { opacity: 0.8 },
  middle: { flex: 1 },
  label: { fontWeight: 'bold', textAlign: 'center' },
  balance: { width: ICON_WIDTH },
});
