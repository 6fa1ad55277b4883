import { useState } from 'react';
import { signInErrorText } from '@/account/user/signInErrors';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { dialogs } from '@/platform/dialogs';
import type { SignIn } from './accountServices';

export interface SignInHandlers {
  /** Of the screen: while a person is on one way in, a press on another does nothing. */
  run: (job: () => Promise<void>) => Promise<void>;
  successHandler: () => void;
  errorHandler: (error: unknown) => void;
  fromScreen?: string;
}

/** A button's way in, and whether it keeps the person waiting. */
export function useSignIn(
  signIn: SignIn,
  { run, successHandler, errorHandler, fromScreen = '' }: SignInHandlers,
): [isBusy: boolean, press: () => Promise<void>] {
  const dispatch = useAppDispatch();
  const [isBusy, setBusy] = useState(false);

  const press = () =>
    run(async () => {
      try {
        const isIn = await dispatch(signIn({ fromScreen, whenBusy: () => setBusy(true) }));
        if (isIn) successHandler();
      } catch (error) {
        errorHandler(error);
      } finally {
        setBusy(false);
      }
    });
  return [isBusy, press];
}

/** What the screens with these buttons do when one has failed. */
export function tellSignInFailure(error: unknown): void {
  if (error instanceof Abandoned) return;
  trackEvent('user_error', { screen: 'OnboardingSignUpOptions', error_message: 'could not sign in' });
  dialogs.alert(translate('app_error:SignIn.CouldNotSignInError.title'), signInErrorText(error));
}
