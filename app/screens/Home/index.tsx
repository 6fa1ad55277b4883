import { useEffect, useEffectEvent, useRef } from 'react';
import { userCountryCodeSelector } from '@/account/user/slice';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { useReturn } from '@/core/appContext/useReturn';
import { getFirebaseToken } from '@/core/device/pushToken';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { ScreenProps } from '@/navigation/routes/params';
import { loadPhotoBookSettings } from '@/photoBooks/photoBooks/remoteSettings';
import { appLinks } from '@/platform/appLinks';
import { platformName } from '@/platform/device';
import { inAppMessages, monitoring } from '@/platform/watchers';
import { paymentDataIn } from '@/shop/payments/paymentReturn';
import { setPaymentData } from '@/shop/payments/slice';
import { getProductsByCategory } from '@/shop/shop/operations';
import { CodeBanner } from '@/shop/views/CodeBanner';
import { HomeShopList } from './HomeShopList';

/** The catalogue comes with the member. It is loaded again when that was missed, and for the prices of another country. */
function useCatalogue(): void {
  const dispatch = useAppDispatch();
  const country = useAppSelector(userCountryCodeSelector);
  const shownFor = useRef(country);
  const load = () => dispatch(getProductsByCategory()).catch(monitoring.capture);
  useReturn(load);
  const onCountry = useEffectEvent(load);
  useEffect(() => {
    if (shownFor.current === country) return;
    shownFor.current = country;
    onCountry();
  }, [country]);
}

/** Kept for the payment that it belongs to: whether that worked, only the payment sheet says. */
function useReturnFromBank(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (platformName() !== 'ios') return;
    return appLinks.onLink((url) => {
      const data = paymentDataIn(url);
      if (data) dispatch(setPaymentData(data));
    });
  }, [dispatch]);
}

/** The front door: what the member has begun, and what they might like. */
export function HomeScreen({ route }: ScreenProps<'Home_tab'>) {
  const dispatch = useAppDispatch();
  useCatalogue();
  useReturnFromBank();
  useEffect(() => {
    getFirebaseToken();
    dispatch(loadPhotoBookSettings()).catch(monitoring.capture);
    inAppMessages.allow();
    trackEvent('home_screen');
  }, [dispatch]);
  return (
    <OfflineBannerContainer style={{ backgroundColor: useTable()['background-primary'] }}>
      <CodeBanner />
      <HomeShopList productSku={route.params?.productSku} />
    </OfflineBannerContainer>
  );
}
