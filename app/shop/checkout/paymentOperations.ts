import { trackEvent } from '@/core/analytics/tracker';
import { cloudfunctions } from '@/core/backend/cloudfunctions';
import { navigationRef } from '@/navigation/go';
import { locales } from '@/platform/locales';
import type { CheckoutOrder } from '../shop/types';
import { toPurchase, trackPurchase } from './events';
import { type HeldCart, isUncertain, log } from './heldCart';
import type { PaymentOperations } from './types';

const { fotellaAPIRequest: backend, v3 } = cloudfunctions;

const deviceLocale = () => {
  const [first] = locales.list() ?? [];
  return [first?.languageCode, first?.countryCode].filter(Boolean).join('-');
};

/** Everything that leads from a cart to a paid order. */
export function paymentOperations(cart: HeldCart): PaymentOperations {
  const { inTurn, refresh } = cart;
  let claim: { screenKey?: string; sessionId?: string } = {};
  /** As it was at the press on the pay button: a free order has left the cart when it is reported as bought. */
  let inPayment: CheckoutOrder | undefined;

  return {
    updateCheckoutSession: () =>
      inTurn(async () => {
        if (cart.isInDoubt()) await refresh();
        const { pendingOrder, environment } = cart.state();
        if (!pendingOrder) return;
        const { id: orderId } = pendingOrder;
        try {
          const { returnUrl } = environment;
          const session = await v3.CheckoutAPI.initiateCheckout({ orderId, returnUrl });
          const { value: totalToCharge } = session.amount;
          // The price may have changed since the order was held: its code was used elsewhere.
          if (totalToCharge !== pendingOrder.totalToCharge) await refresh();
          cart.set({
            paymentSessionData: { ...session, shopperLocale: deviceLocale() },
            paymentSessionPrice: { orderId, totalToCharge },
          });
        } catch (error) {
          log('session', error);
          // It is no longer a cart: it was paid on another device.
          if (!isUncertain(error)) await refresh();
        }
      }),

    fulfillFreeOrder: () =>
      cart.changeInTurn(async () => {
        const { pendingOrder: order } = cart.state();
        if (!order) throw new Error('no order');
        if (order.products.length === 0) throw new Error('no products');
        const place = () => cart.ask(() => backend.checkoutFreeOrderWithOrderId(order.id));
        const { status } = await place().catch(async (error) => {
          log('free order', error);
          cart.doubt(error);
          if (!isUncertain(error)) throw error;
          return (await cart.ask(() => backend.getOrderWithId(order.id))) ?? order;
        });
        if (status === 'fulfilled') cart.hold();
        return { status };
      }),

    startPayment() {
      claim = { screenKey: navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined };
      cart.set({ initiatePayment: true });
    },

    claimPayment(screenKey) {
      const { initiatePayment, paymentSessionData } = cart.state();
      const sessionId = paymentSessionData?.id;
      if (!initiatePayment || claim.screenKey !== screenKey || claim.sessionId === sessionId) return false;
      claim.sessionId = sessionId;
      return true;
    },

    closePayment: () => cart.set({ initiatePayment: false }),

    refreshPaymentMethods: () =>
      inTurn(async () => {
        const order = cart.hold(await cart.read());
        if (!order?.products.length) {
          cart.set({ paymentMethods: undefined, initiatePayment: false });
          return;
        }
        const { id, countryCode, currency, totalToCharge } = order;
        const configuration = {
          ...cart.state().configuration,
          countryCode,
          currency,
          amount: totalToCharge,
          shopperLocale: countryCode,
          shopperReference: String(id),
        };
        cart.set({ configuration });
        const { adyen } = await cart.ask(() => backend.getPaymentMethodsForOrder(id));
        cart.set({ paymentMethods: adyen.paymentMethods });
      }),

    beginCheckoutEvent() {
      inPayment = cart.state().pendingOrder;
      if (inPayment) trackEvent('begin_checkout', { ecommerce: toPurchase(inPayment) });
    },

    fulfilledCheckoutEvent({ forSubscription = false } = {}) {
      if (inPayment) trackPurchase(toPurchase(inPayment), forSubscription);
      inPayment = undefined;
    },
  };
}
