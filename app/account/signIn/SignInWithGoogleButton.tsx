import { GoogleIcon } from '@/components/Icons/SignInIcons';
import { translate } from '@/core/texts/translate';
import { signInWithGoogle } from './accountServices';
import { SignInButton } from './SignInButton';
import { type SignInHandlers, useSignIn } from './useSignIn';

export function SignInWithGoogleButton(handlers: SignInHandlers) {
  const [isBusy, signIn] = useSignIn(signInWithGoogle, handlers);
  return (
    <SignInButton
      Icon={GoogleIcon}
      label={translate('app_components:button.login_with.google')}
      isBusy={isBusy}
      onPress={signIn}
    />
  );
}
