import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';

interface ForgottenPasswordProps {
  /** Resolves with whether a mail is on its way. */
  onReset: () => Promise<boolean>;
  onFailure: (error: unknown) => void;
}

export function ForgottenPassword({ onReset, onFailure }: ForgottenPasswordProps) {
  const table = useTable();
  const [isBusy, run] = useSingleRun();
  const [isSent, setSent] = useState(false);

  const reset = () =>
    run(async () => {
      trackEvent('forgot_password');
      await onReset().then(setSent, onFailure);
    });

  if (isSent) {
    return (
      <PrimaryText accessibilityLiveRegion="polite" style={styles.text}>
        {translate('app_common:forgot_password.checkEmail.label')}
      </PrimaryText>
    );
  }
  return (
    <Pressable accessibilityRole="button" aria-busy={isBusy} onPress={reset} style={styles.link}>
      {isBusy ? (
        <ActivityIndicator color={table['themed-text']} />
      ) : (
        <PrimaryText type="link" style={styles.label}>
          {translate('app_common:forgot_password')}
        </PrimaryText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', paddingVertical: 12 },
  label: { textAlign: 'center' },
  link: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
