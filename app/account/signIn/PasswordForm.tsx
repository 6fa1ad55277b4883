import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { type TextField, TextInput } from '@/components/TextInput/TextInput';
import { errorToast } from '@/components/toasts/failures';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { AccountAddress } from './AccountAddress';
import { emailSignInErrorText, mayNeedNewPassword, SHORTEST_PASSWORD, signInWithEmail } from './emailAccount';
import { ForgottenPassword } from './ForgottenPassword';
import { FormError, fieldWithError } from './FormError';
import { NameFields, type Names } from './NameFields';
import { SignInForm } from './SignInForm';

interface PasswordFormProps {
  email: string;
  /** Nobody has an account with this address yet: the person is asked for their names too. */
  isNew?: boolean;
  names?: Names;
  fromScreen?: string;
  /** The person waits until it has settled. */
  onSignedIn: () => Promise<void>;
  onReset: () => Promise<boolean>;
}

/** Signs in with a password, or makes the account with it. */
export function PasswordForm({
  email,
  isNew = false,
  names: knownNames = { name: '', surname: '' },
  fromScreen,
  onSignedIn,
  onReset,
}: PasswordFormProps) {
  const field = useRef<TextField>(null);
  const [names, setNames] = useState(knownNames);
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const [canReset, setCanReset] = useState(false);
  const [step, setStep] = useState('');
  const [isBusy, run] = useSingleRun();
  const isLongEnough = password.length >= SHORTEST_PASSWORD;

  const showError = (failure: unknown) => {
    if (failure instanceof Abandoned) return;
    const text = emailSignInErrorText(failure).trim();
    setError(text);
    errorToast(text);
  };
  const submit = () =>
    run(async () => {
      setError('');
      setCanReset(false);
      setStep('');
      try {
        await signInWithEmail({ email, password, ...names }, isNew, { fromScreen, onStep: setStep });
        await onSignedIn();
      } catch (failure) {
        showError(failure);
        setCanReset(mayNeedNewPassword(failure));
        field.current?.focus();
      }
    });

  const view = isNew ? 'FinishAccount' : 'ProvidePassword';
  return (
    <SignInForm title={translate(`app_onboarding_v2:RegisterWithEmail.${view}.title`)} error={error}>
      <AccountAddress email={email} />
      {isNew && <NameFields names={names} onChange={setNames} onSubmit={() => field.current?.focus()} />}
      <TextInput
        refInner={field}
        label={translate('app_onboarding_v2:signup_field.password.label')}
        placeholder={translate('app_onboarding_v2:signup_field.password.placeholder')}
        value={password}
        onChangeText={setPassword}
        secureTextEntry
        autoFocus={!isNew}
        autoComplete={isNew ? 'new-password' : 'current-password'}
        textContentType={isNew ? 'newPassword' : 'password'}
        returnKeyType="go"
        blurOnSubmit={isLongEnough}
        onSubmitEditing={isLongEnough ? submit : undefined}
        {...fieldWithError(error)}
      />
      {isNew && (
        <PrimaryText type="label">{translate('app_onboarding_v2:signup_field.password.helper')}</PrimaryText>
      )}
      {isBusy ? (
        <View accessibilityLiveRegion="polite" style={styles.busy}>
          <LoadingIndicator />
          <PrimaryText>{step}</PrimaryText>
        </View>
      ) : (
        <ButtonPrimary inactive={!isLongEnough} onPress={submit} style={styles.next}>
          {translate('app_common:next')}
        </ButtonPrimary>
      )}
      <FormError>{error}</FormError>
      {canReset && (
        <ForgottenPassword
          onReset={async () => {
            const isMailed = await onReset();
            setError('');
            return isMailed;
          }}
          onFailure={showError}
        />
      )}
    </SignInForm>
  );
}

const styles = StyleSheet.create({
  next: { width: '100%', maxWidth: 500, marginTop: 8 },
  busy: { alignItems: 'center', gap: 8, marginTop: 8 },
});
