import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getCountries } from '@/account/countries/operations';
import { completeOnboarding } from '@/account/signIn/afterSignIn';
import { SignInAnonymouslyLink } from '@/account/signIn/SignInAnonymouslyLink';
import { TermsLine } from '@/account/signIn/TermsLine';
import { tellSignInFailure } from '@/account/signIn/useSignIn';
import { updateLocale } from '@/account/user/operations';
import photos from '@/assets/images/onboarding_signup_new_flow.png';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { monitoring } from '@/platform/watchers';
import { getProductsByCategory } from '@/shop/shop/operations';
import { SignInOptions } from './SignInOptions';

/** Ready by the time that somebody is signed in. */
function useLoadsAhead(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getCountries());
    updateLocale();
    dispatch(getProductsByCategory()).catch(monitoring.capture);
  }, [dispatch]);
}

/** Of a window's height. In a wider one the picture would lose the heads of its people. */
const WIDEST_PHONE = 0.6;

/** The first screen of the app, for who is not signed in. */
export function Onboarding() {
  useLoadsAhead();
  const styles = useThemedStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const [, run] = useSingleRun();
  const handlers = {
    run,
    successHandler: () => dispatch(completeOnboarding()),
    errorHandler: tellSignInFailure,
  };

  return (
    <OfflineBannerContainer style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.bar}>
        <SignInAnonymouslyLink
          {...handlers}
          label={translate('app_onboarding_v2:login_page.later.skip')}
          isLink={false}
          type="body"
        />
      </View>
      <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <Image
          source={photos}
          resizeMode={width > height * WIDEST_PHONE ? 'contain' : 'cover'}
          style={[styles.photos, { height: height / 2 }]}
        />
        <View style={styles.ways}>
          <SignInOptions {...handlers} />
        </View>
        <TermsLine />
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    // The bar and what the device shows above it continue the picture.
    screen: { backgroundColor: table['background-tertiary'] },
    bar: { height: 50, alignItems: 'flex-end', justifyContent: 'center' },
    page: { backgroundColor: table['background-primary'] },
    content: { flexGrow: 1 },
    photos: { width: '100%', backgroundColor: table['background-tertiary'] },
    ways: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 24, paddingVertical: 12 },
  });
