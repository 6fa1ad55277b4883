import { trackEvent } from '@/core/analytics/tracker';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { failureText } from '@/core/backend/ServiceError';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { useStillHere } from '@/core/useStillHere';
import { photoBookIsSent } from '@/photoBooks/sync/road';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { dialogs } from '@/platform/dialogs';
import { useCheckoutContext } from '../checkout/CheckoutContext';
import type { HeldOrder } from '../checkout/types';
import { PHOTOBOOK_SKUS } from '../shop/skuGroups';
import { isPaid } from './isPaid';
import { PaymentSheetError } from './sheet/PaymentSheetError';
import { paymentSheet } from './sheet/paymentSheet';
import type { PaymentResult, PaymentSession } from './types';

/** A free order has left the cart by then. */
export type PaymentEnd = (result: PaymentResult, order: HeldOrder) => void | Promise<void>;

function tell(failure: unknown, title = translate('app_payment:payment_alert.error')): void {
  if (failure instanceof Abandoned) return;
  if (failure instanceof PaymentSheetError && failure.reason === 'cancelled') {
    trackEvent('user_error', { screen: 'Payments', error_message: 'payment cancelled' });
    dialogs.alert(translate('app_payment:payment_alert.cancelled'));
    return;
  }
  const message = failure instanceof PaymentSheetError ? failure.message : failureText(failure);
  trackEvent('user_error', { screen: 'Payments', error_message: 'something went wrong', message });
  dialogs.alert(title, message);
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

/** The book that is printed: one whose sizes all stand at 0 only lies in the cart. */
const printedBook = ({ products, metadata }: HeldOrder): string | undefined =>
  products.some(({ sku, units }) => PHOTOBOOK_SKUS.includes(sku) && units > 0)
    ? metadata?.storyId
    : undefined;

/**
 * Pays for the order that is held, in a session made for it: one payment at a time, from the press until `onEnd` has
 * run. Whatever else happens is told here, and leaves the cart as it was.
 */
export function usePayment(onEnd: PaymentEnd) {
  const cart = useCheckoutContext();
  const ensureStillHere = useStillHere();
  const [isPaying, run] = useSingleRun();

  async function placeFreeOrder(): Promise<PaymentResult> {
    const { status } = await cart.fulfillFreeOrder();
    return { resultCode: status === 'fulfilled' ? 'Authorised' : 'Error' };
  }

  const pay = (order: HeldOrder, session: PaymentSession) =>
    run(async () => {
      const photoBookId = printedBook(order);
      try {
        // What is printed is what the service has.
        if (photoBookId) await photoBookIsSent(photoBookId);
        ensureStillHere();
      } catch (error) {
        tell(error, translate('app_photobooks:PhotoBookUploadErrorsModal.title'));
        return;
      }
      let response: PaymentResult | undefined;
      try {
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
