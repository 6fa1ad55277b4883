import { trackEvent } from '@/core/analytics/tracker';
import { cloudfunctions } from '@/core/backend/cloudfunctions';
import { failureText, isUncertain } from '@/core/backend/ServiceError';
import { locales } from '@/platform/locales';
import type { CheckoutOrder } from '../shop/types';
import { toPurchase, trackPurchase } from './events';
import { type HeldCart, log } from './heldCart';
import type { PaymentOperations } from './types';

const { fotellaAPIRequest: backend, v3 } = cloudfunctions;

const deviceLocale = () => {
  const [first] = locales.list() ?? [];
  return [first?.languageCode, first?.countryCode].filter(Boolean).join('-');
};

/** Everything that leads from a cart to a paid order. */
export function paymentOperations(cart: HeldCart): PaymentOperations {
  const { inTurn, refresh } = cart;
  /** As it was at the press on the pay button: a free order has left the cart when it is reported as bought. */
  let inPayment: CheckoutOrder | undefined;

  return {
    updateCheckoutSession: () =>
      inTurn(async () => {
        if (cart.isInDoubt()) await refresh();
        const { pendingOrder, environment } = cart.state();
        if (!pendingOrder) return undefined;
        const { id: orderId } = pendingOrder;
        try {
          const { returnUrl } = environment;
          const answer = await v3.CheckoutAPI.initiateCheckout({ orderId, returnUrl });
          const session = { ...answer, shopperLocale: deviceLocale() };
          const { value: totalToCharge, currency } = session.amount;
          // The price may have changed since the order was held: its code was used elsewhere, or the member has moved.
          if (totalToCharge !== pendingOrder.totalToCharge || currency !== pendingOrder.currency)
            await refresh();
          cart.set({
            paymentSessionData: session,
            paymentSessionPrice: { orderId, totalToCharge, currency },
            paymentRefusal: undefined,
          });
          return session;
        } catch (error) {
          log('session', error);
          // It is no longer a cart: it was paid on another device.
          if (!isUncertain(error)) {
            const left = await refresh();
            // An older session at the same price is no good either.
            cart.set({ paymentSessionPrice: undefined, paymentRefusal: left && failureText(error) });
          }
          return undefined;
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

    refreshPaymentMethods: () =>
      inTurn(async () => {
        const order = cart.hold(await cart.read());
        if (!order?.products.length) {
          cart.set({ paymentMethods: undefined });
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
