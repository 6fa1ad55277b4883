import { memberIsReady } from '@/account/session/loadMember';
import { completeOnboarding } from '@/account/signIn/afterSignIn';
import { PasswordForm } from '@/account/signIn/PasswordForm';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { systemLinks } from '@/platform/systemLinks';

/** The password of a person whose address and names are known. A new password is chosen on our web page. */
export function OnboardingPassword({ route }: ScreenProps<'Onboarding_PasswordScreen'>) {
  const { email = '', name = '', surname = '' } = route.params ?? {};
  const dispatch = useAppDispatch();

  const finish = async () => {
    await memberIsReady();
    dispatch(completeOnboarding());
  };
  const openResetPage = async () => {
    await systemLinks.open(translate('app_common:forgot_password_url'));
    return false;
  };
  return <PasswordForm email={email} names={{ name, surname }} onSignedIn={finish} onReset={openResetPage} />;
}
