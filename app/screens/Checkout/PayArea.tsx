import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { translate } from '@/core/texts/translate';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { isFilled } from '@/shop/checkout/lineItems';
import type { HeldOrder } from '@/shop/checkout/types';
import { CheckoutPayButton } from '@/shop/payments/CheckoutPayButton';
import type { PaymentEnd } from '@/shop/payments/usePayment';

interface PayAreaProps {
  order: HeldOrder;
  /** Whether it can be told by now where everything goes. */
  isDeliveryKnown: boolean;
  needsAddress: boolean;
  chooseAddress: () => void;
  afterPayment: PaymentEnd;
}

/** Pays, as soon as there is something to pay for and a place to send it to. */
export function PayArea({ order, isDeliveryKnown, needsAddress, chooseAddress, afterPayment }: PayAreaProps) {
  const { checkoutLoading } = useCheckoutContext();
  const isEmpty = !isFilled(order);
  if (!isEmpty && isDeliveryKnown && !needsAddress) {
    return <CheckoutPayButton navigateAfterPaymentHandler={afterPayment} />;
  }
  const price = formatPrice2(order.totalToCharge, order.currency);
  return (
    <ButtonPrimary
      testID="checkout_button"
      inactive={isEmpty}
      isLoading={checkoutLoading || !isDeliveryKnown}
      onPress={chooseAddress}
    >
      {`${translate('web-app:Shop.product.checkout.button')} ${price}`}
    </ButtonPrimary>
  );
}
