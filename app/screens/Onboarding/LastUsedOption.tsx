import { StyleSheet, View } from 'react-native';
import type { SignInOption } from '@/account/signIn/lastSignInOption';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextLink } from '@/components/TextLink';
import { useTable } from '@/components/theme/ThemeProvider';
import { i18n } from '@/core/texts/i18n';
import { translate } from '@/core/texts/translate';

const names: Record<SignInOption, string> = { apple: 'Apple', google: 'Google', email: 'Email' };

/** Comes with the texts that are loaded at the start. */
const LAST_USED = 'app_onboarding_v2:LastLoggedInWith.label';

function Or() {
  const table = useTable();
  const line = <View style={[styles.line, { backgroundColor: table['colors-border-1'] }]} />;
  return (
    <View style={styles.or}>
      {line}
      <PrimaryText type="label">{translate('app_common:or')}</PrimaryText>
      {line}
    </View>
  );
}

interface LastUsedOptionProps {
  option: SignInOption;
  onShowAll: () => void;
}

/** Says why only one way to sign in is shown. */
export const LastUsedOption = ({ option, onShowAll }: LastUsedOptionProps) => (
  <>
    {i18n.exists(LAST_USED) && (
      <PrimaryText type="label">{translate(LAST_USED, { method: names[option] })}</PrimaryText>
    )}
    <Or />
    <TextLink onPress={onShowAll}>
      {translate('app_onboarding_v2:login_page.list_all_options_for_login')}
    </TextLink>
  </>
);

const styles = StyleSheet.create({
  or: { width: '100%', maxWidth: 400, flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1 },
});
