import { getProfileLanguage } from '@/core/texts/deviceLanguage';
import { platformName } from '@/platform/device';
import type {
  OrderPayment,
  PaymentData,
  PaymentDetails,
  PaymentMethodsAnswer,
  PaymentResult,
  PaymentSession,
} from '@/shop/payments/types';
import type { CheckoutOrder, CheckoutOrderStatus } from '@/shop/shop/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendOnce, sendUntilAnswered } from '../request';
import { FOTELLA_API_PATH, FOTELLA_PAYMENTS_PATH } from '../services';
import { getUser } from './member';

export async function getPaymentMethodsForOrder(orderId: number | string) {
  const { data: user } = await getUser();
  if (!user) throw new Error('no user found');
  const shopperLocale = getProfileLanguage(user).replace('-', '_');
  const route = `${FOTELLA_PAYMENTS_PATH()}/checkout/paymentMethods`;
  return sendUntilAnswered<PaymentMethodsAnswer>('POST', route, { orderId, shopperLocale });
}

export const checkoutWithOrderId = getPaymentMethodsForOrder;

export const onAdyenPaymentMethodSubmit = (data: PaymentData) =>
  sendOnce<PaymentResult>('POST', `${FOTELLA_PAYMENTS_PATH()}/checkout/payment`, data);

export const onAdyenPaymentMethodDidProvide = (details: PaymentDetails) =>
  sendOnce<PaymentResult>('POST', `${FOTELLA_PAYMENTS_PATH()}/checkout/validate-redirect`, details);

export const onValidateCheckout = onAdyenPaymentMethodDidProvide;

/** Places an order that costs nothing. */
export const checkoutFreeOrderWithOrderId = (orderId: number | string) =>
  sendOnce<{ status: CheckoutOrderStatus }>('POST', `${FOTELLA_PAYMENTS_PATH()}/checkout/free`, { orderId });

export const paymentsByOrderId = (orderId: number | string) =>
  read<OrderPayment | null>(FOTELLA_PAYMENTS_PATH() + path`/payments/order/${orderId}`);

const dropInSession = () => `${FOTELLA_API_PATH()}/adyen/dropin/session`;

/** What the payment sheet needs for the member's cart, with or without a code. */
export const prepareAdyenPaymentWithOrderAndDiscountMultiple = (
  metadata: CheckoutOrder['metadata'],
  discountCode?: string,
) =>
  sendUntilAnswered<PaymentSession>('POST', `${dropInSession()}/multiple`, {
    shopperReference: getUserId(),
    discountCode,
    channel: platformName(),
    metadata,
  });

export const prepareAdyenPaymentWithOrderAndDiscount = () =>
  sendUntilAnswered<PaymentSession>('POST', dropInSession());
