import { trackEvent } from '@/core/analytics/tracker';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { failureText } from '@/core/backend/ServiceError';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { photoBookIsSent } from '@/photoBooks/sync/road';
import { dialogs } from '@/platform/dialogs';
import { useCheckoutContext } from '../checkout/CheckoutContext';
import type { HeldOrder } from '../checkout/types';
import { isPaid } from './isPaid';
import { PaymentSheetError } from './sheet/PaymentSheetError';
import { paymentSheet } from './sheet/paymentSheet';
import type { PaymentResult, PaymentSession } from './types';

/** A free order has left the cart by then. */
export type PaymentEnd = (result: PaymentResult, order: HeldOrder) => void | Promise<void>;

function tell(failure: unknown): void {
  if (failure instanceof PaymentSheetError && failure.reason === 'cancelled') {
    trackEvent('user_error', { screen: 'Payments', error_message: 'payment cancelled' });
    dialogs.alert(translate('app_payment:payment_alert.cancelled'));
    return;
  }
  const message = failure instanceof PaymentSheetError ? failure.message : failureText(failure);
  trackEvent('user_error', { screen: 'Payments', error_message: 'something went wrong', message });
  dialogs.alert(translate('app_payment:payment_alert.error'), message);
}

/** The sheet has gone without an answer to a payment that was sent off: what has become of it? */
async function lookAtPayment(orderId: number): Promise<PaymentResult> {
  const { data: payment } = await fotellaAPIRequest.paymentsByOrderId(orderId).catch(() => {
    throw new PaymentSheetError('unanswered', translate('app_payment:unknown_result'));
  });
  if (payment && isPaid(payment)) return { resultCode: payment.resultCode };
  throw new PaymentSheetError('cancelled');
}

async function payInSheet(session: PaymentSession, { id }: HeldOrder): Promise<PaymentResult> {
  try {
    return await paymentSheet.open(session);
  } catch (error) {
    if (error instanceof PaymentSheetError && error.reason === 'unanswered') return lookAtPayment(id);
    throw error;
  }
}

/**
 * Pays for the order that is held, in a session made for it: one payment at a time, from the press until `onEnd` has
 * run. Whatever else happens is told here, and leaves the cart as it was.
 */
export function usePayment(onEnd: PaymentEnd) {
  const cart = useCheckoutContext();
  const [isPaying, run] = useSingleRun();

  async function placeFreeOrder(): Promise<PaymentResult> {
    const { status } = await cart.fulfillFreeOrder();
    return { resultCode: status === 'fulfilled' ? 'Authorised' : 'Error' };
  }

  const pay = (order: HeldOrder, session: PaymentSession) =>
    run(async () => {
      const { storyId } = order.metadata ?? {};
      let response: PaymentResult | undefined;
      try {
        // What is printed is what the service has.
        if (storyId) await photoBookIsSent(storyId);
        cart.beginCheckoutEvent();
        const isFree = order.products.length > 0 && session.amount.value === 0;
        response = await (isFree ? placeFreeOrder() : payInSheet(session, order));
      } catch (error) {
        tell(error);
      }
      if (response) await onEnd(response, order);
      // The session has been used.
      if (!response || !isPaid(response)) await cart.updateCheckoutSession();
    });
  return { pay, isPaying };
}
