/*
 * Carries out what nextStep decides for the main button. A press goes through run to step, which
 * asks nextStep anew and then opens the web editor, a dialog, another screen or the sign-up sheet,
 * or fills the cart. Sign-up comes back through a callback, which in most cases waits and then
 * takes the step again, now as a member. The ref latestStep lets that callback use the newest
 * render instead of the one in which the button was pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { isUserAnonymous } from '@/account/user/slice';
import { errorToast, failureToast } from '@/components/toasts/failures';
import { trackEvent } from '@/core/analytics/tracker';
import { delay } from '@/core/device/delay';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import { createPhotoBook } from '@/photoBooks/openPhotoBook';
import { dialogs } from '@/platform/dialogs';
import { systemLinks } from '@/platform/systemLinks';
import { askToCheckOut, tellNotAdded } from '@/shop/checkout/addedDialogs';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { productText } from '@/shop/shop/productText';
import { BABY_BOOK } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import { nextStep } from './nextStep';

/** The create-account sheet closes, and this screen draws for the new member. */
const AFTER_SIGN_UP = 1000;
const BEFORE_CART = 500;

async function openWebEditor(sku: string): Promise<void> {
  trackEvent('open_webeditor', { sku });
  await systemLinks.open(translate('links:open_frame_webeditor', { sku }));
}

function tellComingSoon(product: FormattedProduct): void {
  const { key: sku, type } = product;
  trackEvent('product_preview', { sku });
  // Albums have fixed words of their own; the other products are named in the message by their
  // title.
  if (type === 'album') {
    const text = (name: string) => translate(`app_screens:ProductDetail.alert.product_coming_soon.${name}`);
    dialogs.alert(text('title'), text('message'));
    return;
  }
  dialogs.alert(
    translate('app_alerts:ProductComingSoon.alert.title'),
    translate('app_alerts:ProductComingSoon.alert.message', { product: productText(product, 'title') }),
  );
}

/** The main button of a product: whether it is at work, and what a press does. */
export function useNextStep(product: FormattedProduct): [isBusy: boolean, press: () => void] {
  const { addProductToOrder, updateCheckoutSession } = useCheckoutContext();
  const navigation = useNavigation();
  const [isBusy, run] = useSingleRun();

  // The session is updated before the cart opens, and a failed update means that the cart does not
  // open. It has a run of its own because it starts from the dialog, after the press that added
  // the product.
  const checkOut = () =>
    run(async () => {
      trackEvent('view_cart');
      await updateCheckoutSession();
      await delay(BEFORE_CART);
      go('Cart');
    });

  const add = async () => {
    try {
      await addProductToOrder({ product, units: 1 });
      // Not awaited, so the press does not stay at work until the member answers. isFocused is
      // handed over as a function, to be asked later rather than now.
      askToCheckOut(checkOut, navigation.isFocused);
    } catch (error) {
      tellNotAdded(product, error);
    }
  };

  // The failure is caught here, since this runs both as a step and straight after sign-up, and
  // neither caller catches it.
  const makeBook = () =>
    createPhotoBook(product.key === BABY_BOOK ? 'kinderloom' : 'classic').catch(failureToast);

  const createAccount = () => {
    // Calls the step directly, as it is already inside a run. Reading latestStep only after the
    // pause is what picks up the new account; the step of the old render would still hold the old
    // product and cart functions.
    const goOn = () =>
      run(async () => {
        await delay(AFTER_SIGN_UP);
        await latestStep.current();
      });
    // Albums other than the baby book go straight on to makeBook after sign-up, without the pause
    // or a second look at the step. The baby book and everything else come back through goOn.
    if (product.type !== 'album') go('SignUp_Modal', { fromScreen: 'ProductPage', onAccountSuccess: goOn });
    else if (product.key === BABY_BOOK)
      go('SignUp_Modal', { fromScreen: 'BabyBook', onAccountSuccess: goOn });
    else go('SignUp_Modal', { fromScreen: 'PhotoBooksHome', onAccountSuccess: () => run(makeBook) });
  };

  const step = async () => {
    // Asked at each press, not at render. Anything other than a plain false counts as having no
    // account.
    switch (nextStep(product, isUserAnonymous() === false)) {
      case 'openWebEditor':
        return openWebEditor(product.key).catch(() => {
          errorToast(translate('app_error:General.Error.description'));
        });
      case 'tellComingSoon':
        return tellComingSoon(product);
      case 'createAccount':
        return createAccount();
      case 'makeBook':
        return makeBook();
      case 'writeMessage':
        return go('GiftMessage', { product, qty: 1, title: translate('app_screens:GiftMessage.message') });
      case 'add':
        return add();
    }
  };
  // Who has signed up meanwhile has another cart, and may see another variant.
  const latestStep = useRef(step);
  // Without a dependency list this runs after each render, so the ref follows the newest product
  // and cart.
  useEffect(() => {
    latestStep.current = step;
  });
  return [isBusy, () => void run(step)];
}
