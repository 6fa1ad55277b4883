import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { swallowed } from '@/core/backend/swallowed';
import { delay } from '@/core/device/delay';
import { store } from '@/core/store';
import type { RootState } from '@/core/store/types';
import { translate } from '@/core/texts/translate';
import { selectDraftItems } from '@/navigation/drafts/slice';
import { go, goBack } from '@/navigation/go';
import { loadLayouts } from '@/photoBooks/layouts/operations';
import { photoTemplateSelector } from '@/photoBooks/layouts/slice';
import { isEmpty, photoIn } from '@/pictureOrders/localOrders/carryOver';
import { refillPlaceholders } from '@/pictureOrders/localOrders/operations';
import { selectLocalPictureOrder } from '@/pictureOrders/localOrders/slice';
import { showPhotoBooks } from '@/pictureOrders/orderNavigation';
import { getPictureOrderFromFirebase } from '@/pictureOrders/pictureorders/operations';
import { tellSent } from '@/pictureOrders/upload/tellUploadFailure';
import { loadServerPicture } from '@/pictureOrders/views/serverPictures';
import { buildConfig } from '@/platform/buildConfig';
import { dialogs } from '@/platform/dialogs';
import { getOrderById, loadOrderById } from '@/shop/shop/orders';
import type { CheckoutOrder } from '@/shop/shop/types';
import { choosePhotos } from './choosePhotos';

/** In milliseconds: so long an order waits for the server, when it is known here and when it is not. */
const PATIENCE = 2000;
const LAST_PATIENCE = 15_000;

/** In milliseconds: what was shown before makes way. */
const FLASH = 128;
let isFirstVisit = true;

const orderHere = (orderId: string) => selectLocalPictureOrder(store.getState(), orderId);

/** A member must not send prints that they cannot see. */
export const canBeDrawn = (state: RootState) => photoTemplateSelector(state, 'xl') !== undefined;

/** Only a set that was bought in the shop has an order there. */
function shopOrderOf(orderId: string): Promise<CheckoutOrder | undefined> {
  const drafts = Object.values(selectDraftItems(store.getState()));
  const isOfMembership = drafts.some((draft) => draft.editorId === orderId && draft.subscriptionId);
  return isOfMembership ? Promise.resolve(undefined) : getOrderById(orderId);
}

/** The proportions of pictures that only the server has: the prints would turn under the member's eyes. */
async function measurePictures(orderId: string): Promise<void> {
  const order = orderHere(orderId);
  const slots = order ? Object.values(order.pictures) : [];
  const stored = slots.filter((slot) => !photoIn(slot) && slot.userPictureId);
  await Promise.allSettled(stored.map((slot) => loadServerPicture(slot, orderId)));
}

function tellOfFailedPayment(shopOrderId: number): void {
  trackEvent('user_error', { screen: 'PictureOrderTemplateSelection', error_message: 'payment failed' });
  const url = `${buildConfig.get('CHECKOUT_URL')}/?id=${shopOrderId}`;
  // It may be paid by then.
  const handleBack = () => swallowed(store.dispatch(loadOrderById(String(shopOrderId))));
  dialogs.alert(
    translate('app_screens:MomentSelection_payment_failed_title'),
    translate('app_screens:MomentSelection_payment_failed_desc'),
    [
      { text: translate('app_screens:MomentSelection_payment_failed_cancel'), style: 'cancel' },
      {
        text: translate('app_screens:MomentSelection_payment_failed_btn'),
        onPress: () =>
          go('WebViewScreen', { url, title: translate('shop:OrderStatus.payment.label'), handleBack }),
      },
    ],
    { cancelable: true },
  );
}

/** Brings the order up to date when its screen opens, and has photos added when it has none. */
export function useOpening(orderId: string, add: (job: () => Promise<unknown>) => Promise<void>) {
  const [isReady, setReady] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const navigation = useNavigation();

  const open = useEffectEvent(async (isShown: () => boolean) => {
    const flash = isFirstVisit ? undefined : delay(FLASH);
    isFirstVisit = false;
    const layouts = store.dispatch(loadLayouts());
    const reading = store.dispatch(getPictureOrderFromFirebase(orderId)).catch(() => undefined);
    const news = Promise.all([shopOrderOf(orderId), reading]);
    if (!orderHere(orderId) || !canBeDrawn(store.getState())) {
      await Promise.race([Promise.all([reading, layouts]), delay(LAST_PATIENCE)]);
    }
    await Promise.all([flash, Promise.race([measurePictures(orderId), delay(PATIENCE)])]);
    if (!isShown()) return;
    setReady(true);

    const [shopOrder, there] = (await Promise.race([news, delay(PATIENCE)])) ?? [];
    if (!isShown()) return;
    // It has become a photo book: on another device, or here, and the answer was lost.
    if (there?.status === 'rejected') {
      showPhotoBooks();
      return;
    }
    if (shopOrder?.statusPayment === 'rejected') {
      // The member may be at one of its prints already.
      if (navigation.isFocused()) goBack();
      tellOfFailedPayment(shopOrder.id);
      return;
    }
    store.dispatch(refillPlaceholders(orderId));
    const order = orderHere(orderId);
    if (order && order.status === 'fulfilled') {
      tellSent();
      return;
    }
    const isUntouched =
      order &&
      canBeDrawn(store.getState()) &&
      !Object.keys(order.localPictures).length &&
      Object.values(order.pictures).every(isEmpty);
    if (isUntouched) await add(() => choosePhotos(order));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt opens it anew
  useEffect(() => {
    let isShown = true;
    open(() => isShown);
    return () => {
      isShown = false;
    };
  }, [attempt]);

  const retry = () => {
    setReady(false);
    setAttempt(attempt + 1);
  };
  return { isReady, retry };
}
