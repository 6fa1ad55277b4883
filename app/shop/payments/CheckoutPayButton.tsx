import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { isLoadingSelector } from '@/components/userInterface/slice';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useCheckoutContext } from '../checkout/CheckoutContext';
import { type PaymentEnd, usePayment } from './usePayment';

interface CheckoutPayButtonProps {
  /** Hears how a payment has ended, also of a refusal, but not when the member has left the payment sheet. */
  navigateAfterPaymentHandler: PaymentEnd;
}

/** Pays for the cart. It waits for a payment session that asks for what the cart costs now, or says why there is none. */
export function CheckoutPayButton({ navigateAfterPaymentHandler }: CheckoutPayButtonProps) {
  const cart = useCheckoutContext();
  const { pendingOrder: order, paymentSessionData: session } = cart;
  const { pay, isPaying } = usePayment(navigateAfterPaymentHandler);
  const isLoading = useAppSelector(isLoadingSelector);
  const isReady = order && session && !cart.isSessionStale && !cart.checkoutLoading;
  if (cart.paymentRefusal) {
    return (
      <PrimaryText accessibilityLiveRegion="polite" style={{ textAlign: 'center', paddingHorizontal: 16 }}>
        {cart.paymentRefusal}
      </PrimaryText>
    );
  }
  const price = formatPrice2(order?.totalToCharge ?? 0, order?.currency);
  return (
    <ButtonPrimary
      testID="checkout_button"
      isLoading={!isReady || isLoading || isPaying}
      onPress={() => isReady && pay(order, session)}
    >
      {`${translate('web-app:Shop.product.checkout.button')} ${price}`}
    </ButtonPrimary>
  );
}
