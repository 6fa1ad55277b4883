import { memberIsLoaded } from '@/account/session/loadMember';
import { isAnonymousSelector } from '@/account/user/slice';
import { trackEvent } from '@/core/analytics/tracker';
import { delay } from '@/core/device/delay';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { dialogs } from '@/platform/dialogs';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { checkCode, failureWords } from '@/shop/codes/checkCode';
import { purposeOf } from '@/shop/codes/purpose';
import { DiscountResultView } from './View';

/** The create-account sheet closes, and the app draws for the new member. */
const AFTER_SIGN_UP = 1000;

/** Shows what a code is worth, and leads to where it is used. */
export function RedeemCodeDiscountResult({ navigation, route }: ScreenProps<'RedeemCodeDiscountResult'>) {
  const { product, products, couponCode, doSomethingOnceDone, ...worth } = route.params;
  const isMember = useAppSelector(isAnonymousSelector) === false;
  const { setInitialCheckoutCode2 } = useCheckoutContext();
  const [isBusy, run] = useSingleRun();

  const spend = (onProducts: typeof products, showBooks = () => go('PhotoBooksHome')) => {
    const purpose = purposeOf(onProducts);
    if (purpose === 'plan') {
      navigation.navigate('RedeemProductChoice', { code: couponCode });
      return;
    }
    navigation.getParent()?.goBack();
    if (purpose === 'photoBook') showBooks();
    else go('Home_tab');
  };

  /** The code may be the new member's own, and the prices those of another country. */
  const goOnAsNewMember = async () => {
    await delay(AFTER_SIGN_UP);
    await memberIsLoaded();
    try {
      const offer = await checkCode(couponCode);
      if (navigation.isFocused()) spend(offer.products);
    } catch (failure) {
      setInitialCheckoutCode2('');
      if (!navigation.isFocused()) return;
      dialogs.alert(translate('app_GiftRedemption:RedemptionError.title'), failureWords(failure));
      // To where it was typed.
      navigation.goBack();
    }
  };

  const goOn = () => {
    trackEvent('redeem_code_continue', { product, couponCode });
    if (isMember) spend(products, doSomethingOnceDone);
    else {
      go('SignUp_Modal', {
        fromScreen: 'SubscriptionPackageTypes',
        onAccountSuccess: () => void run(goOnAsNewMember),
      });
    }
  };
  return <DiscountResultView {...worth} purpose={purposeOf(products)} isBusy={isBusy} onContinue={goOn} />;
}
