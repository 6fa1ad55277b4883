import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormField } from '@/account/forms/FormField';
import { updateUserAuth, wrongPasswordText } from '@/account/user/operations';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { FormPage } from '@/components/FormPage';
import { PrimaryText } from '@/components/Text/PrimaryText';
import type { TextField, TextInputProps } from '@/components/TextInput/TextInput';
import { menuListDivider } from '@/components/theme/layoutStyles';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { keyboard } from '@/platform/keyboard';
import { type PasswordErrors, type Passwords, passwordErrors } from './passwordErrors';

const newPasswordKind: TextInputProps = { autoComplete: 'new-password', textContentType: 'newPassword' };

/** Changes the password of a member who knows the current one. */
export function EditPassword({ navigation }: ScreenProps<'EditPassword'>) {
  const table = useTable();
  const dispatch = useAppDispatch();
  const [passwords, setPasswords] = useState<Passwords>({ password: '', newPassword: '', newPassword2: '' });
  const [errors, setErrors] = useState<PasswordErrors>({});
  const [isSaving, run] = useSingleRun();
  const inputs = useRef<{ [Name in keyof Passwords]?: TextField | null }>({});

  const submit = () =>
    run(async () => {
      const found = passwordErrors(passwords);
      const [firstWrong] = Object.keys(found) as (keyof Passwords)[];
      setErrors(found);
      if (firstWrong) {
        inputs.current[firstWrong]?.focus();
        return;
      }
      keyboard.dismiss();
      const outcome = await dispatch(updateUserAuth(passwords));
      if (outcome === 'wrongPassword') setErrors({ password: wrongPasswordText() });
      if (outcome === 'changed' && navigation.isFocused()) goBack();
    });

  const field = (name: keyof Passwords, onSubmitEditing: () => void, look: TextInputProps) => (
    <FormField
      {...look}
      refInner={(input) => {
        inputs.current[name] = input;
      }}
      value={passwords[name]}
      onChangeText={(text) => setPasswords({ ...passwords, [name]: text })}
      error={errors[name]}
      editable={!isSaving}
      secureTextEntry
      submitBehavior="submit"
      onSubmitEditing={onSubmitEditing}
    />
  );
  return (
    <FormPage>
      <PrimaryText type="body-bold" style={styles.explainer}>
        {translate('app_screens:EditPassword.firstExplainer.label')}
      </PrimaryText>
      {field('password', () => inputs.current.newPassword?.focus(), {
        label: translate('app_screens:EditPassword_currentPassword'),
        placeholder: translate('app_screens:EditPassword.form.currentPassword.placeholder'),
        testID: 'text_input_old_password',
        autoComplete: 'current-password',
        textContentType: 'password',
        returnKeyType: 'next',
      })}
      <View style={[styles.divider, menuListDivider(table)]} />
      <PrimaryText type="body-bold" style={styles.explainer}>
        {translate('app_screens:EditPassword.secondExplainer.label')}
      </PrimaryText>
      {field('newPassword', () => inputs.current.newPassword2?.focus(), {
        ...newPasswordKind,
        label: translate('app_screens:EditPassword_newPassword'),
        placeholder: translate('app_screens:EditPassword.form.newPassword.placeholder'),
        testID: 'text_input_new_password',
        returnKeyType: 'next',
      })}
      {field('newPassword2', submit, {
        ...newPasswordKind,
        label: translate('app_screens:EditPassword_newPassword2'),
        placeholder: translate('app_screens:EditPassword.form.repeatNewPassword.placeholder'),
        testID: 'text_input_repeat_new_password',
        returnKeyType: 'done',
      })}
      <ButtonPrimary isLoading={isSaving} onPress={submit} style={styles.save}>
        {translate('app_screens:EditPassword_button')}
      </ButtonPrimary>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  explainer: { textAlign: 'center', marginVertical: 12 },
  divider: { marginVertical: 16 },
  save: { width: '100%', marginTop: 16 },
});
