import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

interface SkipBarProps {
  isBusy: boolean;
  onSkip: () => void;
}

/** The way in for people who first want to look around. */
export function SkipBar({ isBusy, onSkip }: SkipBarProps) {
  const table = useTable();
  const label = translate('app_onboarding_v2:login_page.later.skip');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={isBusy}
      onPress={onSkip}
      style={({ pressed }) => [styles.skip, pressed && styles.pressed]}
    >
      {isBusy ? <ActivityIndicator color={table['themed-text']} /> : <PrimaryText>{label}</PrimaryText>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  skip: {
    alignSelf: 'flex-end',
    height: 50,
    minWidth: 80,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
  },
  pressed: { opacity: 0.5 },
});
