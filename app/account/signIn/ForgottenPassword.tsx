import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextLink } from '@/components/TextLink';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';

interface ForgottenPasswordProps {
  /** Resolves with whether a mail is on its way. */
  onReset: () => Promise<boolean>;
  onFailure: (error: unknown) => void;
}

export function ForgottenPassword({ onReset, onFailure }: ForgottenPasswordProps) {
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
        {translate('app_common:password_mail_sent')}
      </PrimaryText>
    );
  }
  return (
    <TextLink isBusy={isBusy} onPress={reset}>
      {translate('app_common:forgot_password')}
    </TextLink>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', paddingVertical: 12 },
});
