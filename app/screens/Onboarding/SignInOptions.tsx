import { Fragment, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { readLastSignInOption, type SignInOption } from '@/account/signIn/lastSignInOption';
import { SignInWithAppleButton } from '@/account/signIn/SignInWithAppleButton';
import { SignInWithGoogleButton } from '@/account/signIn/SignInWithGoogleButton';
import { SignUpWithEmailButton } from '@/account/signIn/SignUpWithEmailButton';
import type { SignInHandlers } from '@/account/signIn/useSignIn';
import { trackEvent } from '@/core/analytics/tracker';
import { go } from '@/navigation/go';
import { LastUsedOption } from './LastUsedOption';

const all: SignInOption[] = ['apple', 'google', 'email'];

function openEmail(): void {
  trackEvent('skip_login_onboarding');
  trackEvent('create_account_selected');
  go('Onboarding_EmailScreen');
}

/** All ways to an account; for who has signed in here before, only theirs, and a way to the others. */
export function SignInOptions(handlers: SignInHandlers) {
  // None until it is known: buttons that change places would be pressed by mistake.
  const [options, setOptions] = useState<SignInOption[]>([]);
  useEffect(() => {
    readLastSignInOption().then((last) => {
      const lastUsed = all.filter((option) => option === last);
      setOptions(lastUsed.length > 0 ? lastUsed : all);
    });
  }, []);

  const buttons = {
    apple: <SignInWithAppleButton {...handlers} />,
    google: <SignInWithGoogleButton {...handlers} />,
    email: <SignUpWithEmailButton colourStyle="green" onPress={openEmail} />,
  };
  const [first, ...others] = options;
  return (
    <View style={styles.options}>
      {options.map((option) => (
        <Fragment key={option}>{buttons[option]}</Fragment>
      ))}
      {first && others.length === 0 && <LastUsedOption option={first} onShowAll={() => setOptions(all)} />}
    </View>
  );
}

const styles = StyleSheet.create({ options: { width: '100%', alignItems: 'center', gap: 18 } });
