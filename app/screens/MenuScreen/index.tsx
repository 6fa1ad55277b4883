import { useEffect } from 'react';
import { getUserAddresses } from '@/account/addresses/operations';
import { leave } from '@/account/session/leave';
import { userIdSelector } from '@/account/user/slice';
import { MenuPage } from '@/components/Menu/MenuPage';
import { getFirebaseToken } from '@/core/device/pushToken';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { go } from '@/navigation/go';
import { refreshUserSubscription } from '@/subscriptions/subscription/operations';
import { openReviewPage } from '@/support/appSettings/storePage';
import { openEntry } from './entries';
import { MenuList } from './MenuList';
import { SocialLinks } from './SocialLinks';
import { VersionLabel } from './VersionLabel';

const redeemCode = () => go('RedeemCode', { navigateToAlbums: () => go('Home_tab') });

/** Everything about the member that is not an order in progress. */
export function MenuScreen() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(userIdSelector);
  useEffect(() => {
    if (!userId) return;
    dispatch(refreshUserSubscription());
    dispatch(getUserAddresses());
    getFirebaseToken();
  }, [userId, dispatch]);

  return (
    <MenuPage>
      <MenuList onSelect={openEntry} onRedeemCode={redeemCode} onRateApp={openReviewPage} onSignOut={leave} />
      <SocialLinks />
      <VersionLabel />
    </MenuPage>
  );
}
