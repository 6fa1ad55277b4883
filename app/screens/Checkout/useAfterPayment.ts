import { go } from '@/navigation/go';
import type { AfterPayment } from '@/navigation/routes/params';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { isReduced } from '@/shop/checkout/isReduced';
import { isPaid } from '@/shop/payments/isPaid';
import { tellPaymentResult } from '@/shop/payments/tellPaymentResult';
import type { PaymentEnd } from '@/shop/payments/usePayment';

/** Leads on when a payment has ended, to where the one who opened the cart wants it. */
export function useAfterPayment(navigateAfterPayment: AfterPayment, popToHome: boolean): PaymentEnd {
  const cart = useCheckoutContext();
  return (paymentResponse, checkoutOrder) => {
    const isForPrints = navigateAfterPayment === 'PictureOrderFulfillment';
    const isMembership =
      navigateAfterPayment === 'SubscriptionFullfillment' ||
      checkoutOrder.products.every(({ type }) => type === 'subscription');
    if (isPaid(paymentResponse)) {
      cart.fulfilledCheckoutEvent({ forSubscription: isMembership });
      // A code for something else goes on waiting.
      if (isReduced(checkoutOrder)) cart.clearOrder();
    } else {
      cart.getPendingOrder();
      if (isForPrints) {
        tellPaymentResult(paymentResponse);
        return;
      }
    }
    if (isForPrints) {
      cart.clearPendingOrder();
      go('UploadingCountdown', { paymentResponse });
    } else if (isMembership) go('PaymentResult', paymentResponse);
    else go('CheckoutPaymentResult', { paymentResponse, popToHome, checkoutOrder });
  };
}
