import { trackEvent } from '@/core/analytics/tracker';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { ServiceError } from '@/core/backend/ServiceError';
import { showGeneralError } from '@/core/generalError';
import { store } from '@/core/store';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { go, goBack } from '@/navigation/go';
import { updateOrderAddressId } from '@/pictureOrders/pictureorders/operations';
import type { PictureOrder } from '@/pictureOrders/pictureorders/types';
import { orderedCopies, shareOut } from '@/pictureOrders/recipients';
import type { Copies } from '@/pictureOrders/useCopies';
import { dialogs } from '@/platform/dialogs';
import { monitoring } from '@/platform/watchers';
import { getOrders } from '@/shop/shop/orders';
import { orderHistorySelector } from '@/shop/shop/selectors';
import { subscriptionPackageSelector } from '@/subscriptions/subscription/slice';

/** Resolves with nothing when the server has no such order. */
async function findOrder(orderId: string): Promise<PictureOrder | null> {
  try {
    return orderId ? await fotellaAPIRequest.getPictureOrderWithId(orderId) : null;
  } catch (error) {
    if (error instanceof ServiceError && error.status === 404) return null;
    throw error;
  }
}

function tellIncomplete(): void {
  trackEvent('user_error', { screen: 'OrderAddressesScreen', error_message: 'order incomplete' });
  const goOn = () => {
    monitoring.breadcrumb({
      category: 'OrderAddressesScreen',
      message: 'orderPressed',
      level: 'warning',
      data: { message: 'Order was incomplete' },
    });
    goBack();
  };
  dialogs.alert(
    translate('app_screens:OrderAddresses.orderIncomplete.alert.title'),
    translate('app_screens:OrderAddresses.orderIncomplete.alert.message'),
    [{ text: translate('app_common:alert_confirm'), onPress: goOn }],
  );
}

function offerMembership(): void {
  trackEvent('order_pressed_no_subscription');
  go('SubscriptionPackageTypes', {
    screen: 'SubscriptionPackageTypes',
    params: { title: translate('app_screens:plan_selection') },
  });
}

/** Who has no copy yet, as the shop knows it now. */
async function shareOutAnew(chosen: string[], { orderId, reopenedAt }: PictureOrder) {
  if (chosen.length > 1) await store.dispatch(getOrders());
  return shareOut(chosen, orderedCopies(orderHistorySelector(store.getState()), orderId, reopenedAt));
}

/**
 * Sends the order on its way to the first of the addresses, by way of the cart when others are to get a copy. Tells
 * the member what stands in the way.
 */
export async function send(
  orderId: string,
  chosen: string[],
  copies: Copies,
  ensureStillHere: () => void,
): Promise<void> {
  trackEvent('add_address_info');
  const isMember = Number(subscriptionPackageSelector(store.getState())) >= 1;
  try {
    const order = await findOrder(orderId);
    ensureStillHere();
    if (!order) {
      if (isMember) showGeneralError();
      else offerMembership();
      return;
    }
    if (Object.values(order.pictures ?? {}).some(({ userPictureId }) => !userPictureId)) {
      tellIncomplete();
      return;
    }
    const { addressId, copies: toOrder } = await shareOutAnew(chosen, order);
    await store.dispatch(updateOrderAddressId({ addressId, orderId }));
    ensureStillHere();
    if (toOrder.length > 0) {
      await copies.order(toOrder);
      ensureStillHere();
      go('Checkout', { navigateAfterPayment: 'PictureOrderFulfillment' });
      return;
    }
    await copies.cancel();
    ensureStillHere();
    if (isMember) trackEvent('order_pressed_with_subscription', { sku: order.metadata?.sku ?? '' });
    trackEvent('address_next_countdown');
    trackEvent('Order Uploading Countdown');
    go('UploadingCountdown');
  } catch (error) {
    tellFailure(error);
  }
}
