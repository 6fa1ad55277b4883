import { StyleSheet } from 'react-native';
import { TextInput } from '@/components/TextInput/TextInput';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

/** Whose password is asked for. A field, since password managers look for one beside the password's. */
export function AccountAddress({ email }: { email: string }) {
  const table = useTable();
  return (
    <TextInput
      accessibilityLabel={translate('app_onboarding_v2:signup_field.email.label')}
      value={email}
      editable={false}
      autoComplete="username"
      textContentType="username"
      containerStyle={styles.frame}
      style={[styles.address, { color: table['themed-text-soft'] }]}
    />
  );
}

const styles = StyleSheet.create({
  frame: { marginVertical: 0 },
  address: { borderWidth: 0, paddingVertical: 0, backgroundColor: 'transparent', textAlign: 'center' },
});
