import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isEmailAddress } from '@/account/signIn/emailAddress';
import { FormError, fieldWithError } from '@/account/signIn/FormError';
import { SignInForm } from '@/account/signIn/SignInForm';
import { signInErrorText } from '@/account/user/signInErrors';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { TextInput } from '@/components/TextInput/TextInput';
import { errorToast } from '@/components/toasts/failures';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { auth } from '@/platform/auth';

/** The first step with an e-mail address: whether it has an account decides about the second. */
export function OnboardingEmail({ route }: ScreenProps<'Onboarding_EmailScreen'>) {
  const [email, setEmail] = useState('');
  const [error, setError] = useState('');
  const [isBusy, run] = useSingleRun();
  const isValid = isEmailAddress(email);

  const next = () =>
    run(async () => {
      setError('');
      try {
        const methods = await auth.signInMethods(email);
        go('RegisterWithEmail', { ...route.params, email, register: methods.length === 0 });
      } catch (failure) {
        const text = signInErrorText(failure);
        setError(text);
        errorToast(text);
      }
    });
  return (
    <SignInForm title={translate('app_onboarding_v2:RegisterWithEmail.ProvideEmail.title')} error={error}>
      <TextInput
        label={translate('app_onboarding_v2:signup_field.email.label')}
        placeholder={translate('app_onboarding_v2:signup_field.email.placeholder')}
        value={email}
        // Keyboards leave a blank behind an address that they complete.
        onChangeText={(text) => setEmail(text.trim())}
        autoFocus
        autoCorrect={false}
        autoComplete="email"
        textContentType="username"
        keyboardType="email-address"
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={isValid ? next : undefined}
        {...fieldWithError(error)}
      />
      <ButtonPrimary inactive={!isValid} isLoading={isBusy} onPress={next} style={styles.next}>
        {translate('app_common:next')}
      </ButtonPrimary>
      <FormError>{error}</FormError>
    </SignInForm>
  );
}

const styles = StyleSheet.create({ next: { width: '100%', maxWidth: 500, marginTop: 8 } });
