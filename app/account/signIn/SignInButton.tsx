import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableHaptic } from '@/components/PressableHaptic';
import { Spinner } from '@/components/Spinner';
import { SecondaryText } from '@/components/Text/SecondaryText';
import { useTable } from '@/components/theme/ThemeProvider';

interface SignInButtonProps {
  Icon: ComponentType<{ color: string }>;
  label: string;
  isBusy?: boolean;
  onPress: () => void;
  /** Those of the services that keep accounts, unless told otherwise. */
  colors?: { background: string; ink: string };
}

/** The pill that all ways to an account share. */
export function SignInButton({ Icon, label, isBusy = false, onPress, colors }: SignInButtonProps) {
  const table = useTable();
  const { background, ink } = colors ?? {
    background: table['button-social'],
    ink: table['themed-text-opposite'],
  };
  return (
    <PressableHaptic
      accessibilityLabel={label}
      aria-busy={isBusy}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: background }]}
    >
      <Icon color={ink} />
      {isBusy ? (
        <Spinner color={ink} style={styles.middle} />
      ) : (
        <SecondaryText numberOfLines={1} fill={ink} style={[styles.middle, styles.label]}>
          {label}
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
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 30,
  },
  middle: { flex: 1 },
  label: { fontWeight: 'bold', textAlign: 'center' },
  balance: { width: ICON_WIDTH },
});
