import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getUserAddresses } from '@/account/addresses/operations';
import { signOut } from '@/account/session/session';
import { userIdSelector } from '@/account/user/slice';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { menuScrollContainerContent } from '@/components/theme/layoutStyles';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';
import { getFirebaseToken } from '@/core/device/pushToken';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { dialogs } from '@/platform/dialogs';
import { refreshUserSubscription } from '@/subscriptions/subscription/operations';
import { openReviewPage } from '@/support/appSettings/storePage';
import { openEntry } from './entries';
import { MenuList } from './MenuList';
import { SocialLinks } from './SocialLinks';
import { VersionLabel } from './VersionLabel';

const redeemCode = () => go('RedeemCode', { navigateToAlbums: () => go('Home_tab') });

async function leave(): Promise<void> {
  trackEvent('logout');
  try {
    await signOut();
  } catch (error) {
    console.error('The member stays signed in', error);
    dialogs.alert(
      translate('app_error:General.Error.title'),
      translate('app_error:General.Error.description'),
    );
  }
}

/** Everything about the member that is not an order in progress. */
export function MenuScreen() {
  const styles = useThemedStyles(createStyles);
  const dispatch = useAppDispatch();
  const userId = useAppSelector(userIdSelector);
  useEffect(() => {
    if (!userId) return;
    dispatch(refreshUserSubscription());
    dispatch(getUserAddresses());
    getFirebaseToken();
  }, [userId, dispatch]);

  return (
    <OfflineBannerContainer style={styles.screen}>
      <ScrollView contentContainerStyle={menuScrollContainerContent}>
        <MenuList
          onSelect={openEntry}
          onRedeemCode={redeemCode}
          onRateApp={openReviewPage}
          onSignOut={leave}
        />
        <SocialLinks />
        <VersionLabel />
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['expanded-background-color-1'] },
  });
