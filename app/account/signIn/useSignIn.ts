import { useState } from 'react';
import { signInErrorText } from '@/account/user/signInErrors';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { dialogs } from '@/platform/dialogs';
import { signInWithApple, signInWithGoogle, signInWithoutAccount } from './accountServices';
import type { SignInOption } from './lastSignInOption';

const roads = { apple: signInWithApple, google: signInWithGoogle, anonymous: signInWithoutAccount };

function tellFailure(error: unknown): void {
  trackEvent('user_error', { screen: 'OnboardingSignUpOptions', error_message: 'could not sign in' });
  dialogs.alert(translate('app_error:SignIn.CouldNotSignInError.title'), signInErrorText(error));
}

interface SignInRoads {
  fromScreen?: string;
  /** The road with an e-mail address has screens of its own. */
  openEmail: () => void;
  onSuccess: () => void;
}

/** The ways in. While the person is on one of them, a press on another does nothing. */
export function useSignIn({ fromScreen = '', openEmail, onSuccess }: SignInRoads) {
  const dispatch = useAppDispatch();
  const [, run] = useSingleRun();
  const [busyWith, setBusyWith] = useState<keyof typeof roads>();

  const signIn = (way: SignInOption | 'anonymous') =>
    run(async () => {
      if (way === 'email') return openEmail();
      try {
        const isIn = await dispatch(roads[way]({ fromScreen, whenBusy: () => setBusyWith(way) }));
        if (isIn) onSuccess();
      } catch (error) {
        tellFailure(error);
      } finally {
        setBusyWith(undefined);
      }
    });
  return { busyWith, signIn };
}
