import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getCountries } from '@/account/countries/operations';
import { completeOnboarding } from '@/account/signIn/afterSignIn';
import { TermsLine } from '@/account/signIn/TermsLine';
import { useSignIn } from '@/account/signIn/useSignIn';
import { updateLocale } from '@/account/user/operations';
import photos from '@/assets/images/onboarding_signup_new_flow.png';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { useTexts } from '@/core/texts/useTexts';
import { go } from '@/navigation/go';
import { monitoring } from '@/platform/watchers';
import { getProductsByCategory } from '@/shop/shop/operations';
import { SignInOptions } from './SignInOptions';
import { SkipBar } from './SkipBar';

function openEmail(): void {
  trackEvent('skip_login_onboarding');
  trackEvent('create_account_selected');
  go('Onboarding_EmailScreen');
}

/** Ready by the time that somebody is signed in. */
function useLoadsAhead(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getCountries());
    updateLocale();
    dispatch(getProductsByCategory()).catch(monitoring.capture);
  }, [dispatch]);
}

/** The first screen of the app, for who is not signed in. */
export function Onboarding() {
  useTexts();
  useLoadsAhead();
  const styles = useThemedStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const { busyWith, signIn } = useSignIn({ openEmail, onSuccess: () => dispatch(completeOnboarding()) });

  return (
    <OfflineBannerContainer style={[styles.screen, { paddingTop: top }]}>
      <SkipBar isBusy={busyWith === 'anonymous'} onSkip={() => signIn('anonymous')} />
      <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <Image source={photos} resizeMode="cover" style={[styles.photos, { height: height / 2 }]} />
        <View style={styles.ways}>
          <SignInOptions busyWith={busyWith} onChoose={signIn} />
        </View>
        <TermsLine />
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    // The bar and what the device shows above it continue the picture.
    screen: { backgroundColor: table['colors-salmon'] },
    page: { backgroundColor: table['background-primary'] },
    content: { flexGrow: 1 },
    photos: { width: '100%' },
    ways: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 24, paddingVertical: 12 },
  });
