import { memberIsReady } from '@/account/session/loadMember';
import { closeSignUp, completeOnboarding } from '@/account/signIn/afterSignIn';
import { writeLastSignInOption } from '@/account/signIn/lastSignInOption';
import { PasswordForm } from '@/account/signIn/PasswordForm';
import { delay } from '@/core/device/delay';
import { useAppDispatch } from '@/core/store/hooks';
import type { ScreenProps } from '@/navigation/routes/params';
import { auth } from '@/platform/auth';

/** The services finish the record of a new account a moment after the account. */
const RECORD_IS_COMPLETE = 2000;

/** The second step with an e-mail address: the password, and for a new address the names. */
export function RegisterWithEmail({ navigation, route }: ScreenProps<'RegisterWithEmail'>) {
  const { email = '', register, shouldDismissModal, fromScreen = '', onAccountSuccess } = route.params ?? {};
  const dispatch = useAppDispatch();

  const finish = async () => {
    await Promise.all([delay(RECORD_IS_COMPLETE), memberIsReady()]);
    writeLastSignInOption('email');
    if (shouldDismissModal || onAccountSuccess) closeSignUp(navigation, onAccountSuccess);
    else dispatch(completeOnboarding());
  };
  const mailReset = async () => {
    await auth.sendPasswordReset(email);
    return true;
  };
  return (
    <PasswordForm
      email={email}
      isNew={register}
      fromScreen={fromScreen}
      onSignedIn={finish}
      onReset={mailReset}
    />
  );
}
