import { AppleIcon } from '@/components/Icons/SignInIcons';
import { translate } from '@/core/texts/translate';
import { platformName } from '@/platform/device';
import { signInWithApple } from './accountServices';
import { SignInButton } from './SignInButton';
import { type SignInHandlers, useSignIn } from './useSignIn';

/** Only where Apple offers it. */
export function SignInWithAppleButton(handlers: SignInHandlers) {
  const [isBusy, signIn] = useSignIn(signInWithApple, handlers);
  if (platformName() !== 'ios') return null;
  return (
    <SignInButton
      Icon={AppleIcon}
      label={translate('app_components:button.login_with.apple')}
      isBusy={isBusy}
      onPress={signIn}
    />
  );
}
