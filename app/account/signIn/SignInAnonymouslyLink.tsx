import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { PrimaryText, type PrimaryTextType } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { signInWithoutAccount } from './accountServices';
import { type SignInHandlers, useSignIn } from './useSignIn';

interface SignInAnonymouslyLinkProps extends SignInHandlers {
  label?: string;
  /** Underlined. */
  isLink?: boolean;
  type?: PrimaryTextType;
}

/** The way in for people who first want to look around. */
export function SignInAnonymouslyLink({
  label = translate('app_components:button.login_with.anonymous'),
  isLink = true,
  type = 'body-bold',
  ...handlers
}: SignInAnonymouslyLinkProps) {
  const table = useTable();
  const [isBusy, signIn] = useSignIn(signInWithoutAccount, handlers);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={isBusy}
      onPress={signIn}
      style={styles.area}
    >
      {isBusy ? (
        <Spinner color={table['themed-text']} />
      ) : (
        <PrimaryText type={type} style={isLink && styles.link}>
          {label}
        </PrimaryText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {
    minWidth: 80,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
  },
  link: { textDecorationLine: 'underline' },
});
