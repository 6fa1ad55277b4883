import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getCountries } from '@/account/countries/operations';
import { closeSignUp } from '@/account/signIn/afterSignIn';
import { SignInWithAppleButton } from '@/account/signIn/SignInWithAppleButton';
import { SignInWithGoogleButton } from '@/account/signIn/SignInWithGoogleButton';
import { SignUpWithEmailButton } from '@/account/signIn/SignUpWithEmailButton';
import { TermsLine } from '@/account/signIn/TermsLine';
import { tellSignInFailure } from '@/account/signIn/useSignIn';
import { updateLocale } from '@/account/user/operations';
import envelope from '@/assets/images/Stock_Envelope.png';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { keyboard } from '@/platform/keyboard';

const titleOf = (fromScreen: string) =>
  translate(`app_onboarding_v2:CreateAccountModal.${fromScreen ? `${fromScreen}.` : ''}title`).trim();

/** Asks a person without an account for one, where they want something that needs it. */
export function SignUp({ navigation, route }: ScreenProps<'SignUp'>) {
  const { fromScreen = '', onAccountSuccess } = route.params ?? {};
  const styles = useThemedStyles(createStyles);
  const dispatch = useAppDispatch();
  const [, run] = useSingleRun();
  const handlers = {
    run,
    fromScreen,
    successHandler: () => closeSignUp(navigation, onAccountSuccess),
    errorHandler: tellSignInFailure,
  };
  const openEmail = () => {
    trackEvent('create_account_selected', { screen: fromScreen });
    go('Onboarding_EmailScreen', { shouldDismissModal: true, fromScreen, onAccountSuccess });
  };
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
          <SignUpWithEmailButton colourStyle="green" onPress={openEmail} />
          <SignInWithAppleButton {...handlers} />
          <SignInWithGoogleButton {...handlers} />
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
    envelope: {
      width: '100%',
      height: 'auto',
      aspectRatio: 1.5,
      backgroundColor: table['background-tertiary'],
    },
    title: { maxWidth: 400, paddingHorizontal: 24, textAlign: 'center' },
    ways: { width: '100%', alignItems: 'center', gap: 8, paddingHorizontal: 24 },
  });
