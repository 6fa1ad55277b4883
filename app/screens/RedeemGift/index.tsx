import { useContext, useState } from 'react';
import { completeOnboarding } from '@/account/signIn/afterSignIn';
import { trackEvent } from '@/core/analytics/tracker';
import { setLinkToOpen } from '@/core/app/slice';
import { AppContext } from '@/core/appContext/AppContext';
import { getUserId } from '@/core/backend/memberId';
import { store } from '@/core/store';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { keyboard } from '@/platform/keyboard';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { checkCode, cleanCode } from '@/shop/codes/checkCode';
import { checkForAlbumProducts } from '@/shop/shop/albumProducts';
import { RedeemGiftView } from './View';

/** Takes a gift or coupon code, and remembers one that is good. */
export function RedeemGift({ navigation, route }: ScreenProps<'RedeemGift'>) {
  const { setInitialCheckoutCode2 } = useCheckoutContext();
  const { setDisplayRedeemCodeBanner } = useContext(AppContext);
  const [code, setCode] = useState('');
  const [failure, setFailure] = useState<unknown>();
  const [isBusy, run] = useSingleRun();

  const redeem = async () => {
    keyboard.dismiss();
    setFailure(undefined);
    trackEvent('code_submitted', { status: 'succeeded' });
    const couponCode = cleanCode(code);
    setCode(couponCode);
    if (!getUserId()) {
      // A code belongs to a member: this page opens again for who has become one.
      store.dispatch(setLinkToOpen({ screen: 'redeem' }));
      go('SignUp_Modal', {
        fromScreen: 'SubscriptionPackageTypes',
        onAccountSuccess: () => store.dispatch(completeOnboarding()),
      });
      return;
    }
    try {
      const offer = await checkCode(couponCode);
      // Who has left no longer wants it.
      if (!navigation.isFocused()) return;
      setInitialCheckoutCode2(couponCode);
      setDisplayRedeemCodeBanner(true);
      go('RedeemCodeDiscountResult', {
        ...offer,
        product: checkForAlbumProducts(offer.products) ? 'photo-book' : 'other',
        couponCode,
        doSomethingOnceDone: route.params?.navigateToAlbums,
      });
    } catch (error) {
      setFailure(error);
    }
  };
  return (
    <RedeemGiftView
      code={code}
      onChangeCode={setCode}
      failure={failure}
      isBusy={isBusy}
      onRedeem={() => run(redeem)}
    />
  );
}
