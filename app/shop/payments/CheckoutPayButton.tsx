import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { isLoadingSelector } from '@/components/userInterface/slice';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useCheckoutContext } from '../checkout/CheckoutContext';
import type { PaymentResult } from './types';
import { usePayment } from './usePayment';

interface CheckoutPayButtonProps {
  /** Hears how a payment has ended, also of a refusal, but not when the member has left the payment sheet. */
  navigateAfterPaymentHandler: (result: PaymentResult) => void | Promise<void>;
  /** What the button does while there is no cart. */
  createOrderHandler?: () => void;
  /** In place of the price. */
  customText?: string;
}

/** Pays for the cart. It waits for a payment session that asks for what the cart costs now. */
export function CheckoutPayButton({
  navigateAfterPaymentHandler,
  createOrderHandler,
  customText,
}: CheckoutPayButtonProps) {
  const cart = useCheckoutContext();
  const { pendingOrder: order, initiatePayment, checkoutLoading } = cart;
  const { pay, isPaying } = usePayment(navigateAfterPaymentHandler);
  const isLoading = useAppSelector(isLoadingSelector);
  const isReady = order && cart.paymentSessionData && !cart.isSessionStale && !checkoutLoading;

  const { key } = useRoute();
  const sessionId = cart.paymentSessionData?.id;
  const startByItself = useEffectEvent(() => {
    if (cart.claimPayment(key)) pay();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each session
  useEffect(() => {
    if (initiatePayment && isReady) startByItself();
  }, [initiatePayment, isReady, sessionId]);

  if (!order && createOrderHandler) {
    return (
      <ButtonPrimary testID="checkout_button" onPress={createOrderHandler}>
        {customText ?? translate('app_SubscriptionPlans:Purchase.button')}
      </ButtonPrimary>
    );
  }
  const price = formatPrice2(order?.totalToCharge ?? 0, order?.currency);
  return (
    <ButtonPrimary testID="checkout_button" isLoading={!isReady || isLoading || isPaying} onPress={pay}>
      {customText ?? `${translate('web-app:Shop.product.checkout.button')} ${price}`}
    </ButtonPrimary>
  );
}
