import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getCountries } from '@/account/countries/operations';
import { closeSignUp } from '@/account/signIn/afterSignIn';
import type { SignInOption } from '@/account/signIn/lastSignInOption';
import { SignInButtons } from '@/account/signIn/SignInButtons';
import { TermsLine } from '@/account/signIn/TermsLine';
import { useSignIn } from '@/account/signIn/useSignIn';
import { updateLocale } from '@/account/user/operations';
import envelope from '@/assets/images/Stock_Envelope.png';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useTexts } from '@/core/texts/useTexts';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { platformName } from '@/platform/device';
import { keyboard } from '@/platform/keyboard';

const titleOf = (fromScreen: string) =>
  translate(`app_onboarding_v2:CreateAccountModal.${fromScreen ? `${fromScreen}.` : ''}title`).trim();

const options = (): SignInOption[] =>
  platformName() === 'ios' ? ['email', 'apple', 'google'] : ['email', 'google'];

/** Asks a person without an account for one, where they want something that needs it. */
export function SignUp({ navigation, route }: ScreenProps<'SignUp'>) {
  const { fromScreen = '', onAccountSuccess } = route.params ?? {};
  useTexts();
  const styles = useThemedStyles(createStyles);
  const dispatch = useAppDispatch();
  const { busyWith, signIn } = useSignIn({
    fromScreen,
    openEmail: () => {
      trackEvent('create_account_selected', { screen: fromScreen });
      go('Onboarding_EmailScreen', { shouldDismissModal: true, fromScreen, onAccountSuccess });
    },
    onSuccess: () => closeSignUp(navigation, onAccountSuccess),
  });
  useEffect(() => {
    keyboard.dismiss();
    dispatch(getCountries());
    updateLocale();
  }, [dispatch]);

  return (
    <OfflineBannerContainer style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={envelope} style={styles.envelope} />
        <PrimaryText type="header-3" accessibilityRole="header" style={styles.title}>
          {titleOf(fromScreen)}
        </PrimaryText>
        <View style={styles.ways}>
          <SignInButtons options={options()} busyWith={busyWith} onChoose={signIn} />
        </View>
        <TermsLine />
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['background-primary'] },
    content: { flexGrow: 1, alignItems: 'center', gap: 20, paddingBottom: 20 },
    envelope: { width: '100%', height: 'auto', aspectRatio: 1.5 },
    title: { maxWidth: 400, paddingHorizontal: 24, textAlign: 'center' },
    ways: { width: '100%', paddingHorizontal: 24 },
  });
