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
import { defaultRequest } from '../request';
import { FOTELLA_API_PATH, FOTELLA_PAYMENTS_PATH } from '../services';
import { standard } from './failures';
import { getUser } from './member';

export async function getPaymentMethodsForOrder(orderId: number | string) {
  const { data: user } = await getUser();
  if (!user) throw new Error('no user found');
  const shopperLocale = getProfileLanguage(user).replace('-', '_');
  const route = `${FOTELLA_PAYMENTS_PATH()}/checkout/paymentMethods`;
  return standard(defaultRequest<PaymentMethodsAnswer>('POST', route, { orderId, shopperLocale }));
}

export const checkoutWithOrderId = getPaymentMethodsForOrder;

// Sent once: a payment whose answer is lost may have been made.

export const onAdyenPaymentMethodSubmit = (data: PaymentData) =>
  standard(defaultRequest<PaymentResult>('POST', `${FOTELLA_PAYMENTS_PATH()}/checkout/payment`, data, false));

export const onAdyenPaymentMethodDidProvide = (details: PaymentDetails) =>
  standard(
    defaultRequest<PaymentResult>(
      'POST',
      `${FOTELLA_PAYMENTS_PATH()}/checkout/validate-redirect`,
      details,
      false,
    ),
  );

export const onValidateCheckout = onAdyenPaymentMethodDidProvide;

/** Places an order that costs nothing. */
export const checkoutFreeOrderWithOrderId = (orderId: number | string) =>
  standard(
    defaultRequest<{ status: CheckoutOrderStatus }>(
      'POST',
      `${FOTELLA_PAYMENTS_PATH()}/checkout/free`,
      { orderId },
      false,
    ),
  );

export const paymentsByOrderId = (orderId: number | string) =>
  standard(
    defaultRequest<OrderPayment | null>('GET', FOTELLA_PAYMENTS_PATH() + path`/payments/order/${orderId}`),
  );

const dropInSession = () => `${FOTELLA_API_PATH()}/adyen/dropin/session`;

/** What the payment sheet needs for the member's cart, with or without a code. */
export const prepareAdyenPaymentWithOrderAndDiscountMultiple = (
  metadata: CheckoutOrder['metadata'],
  discountCode?: string,
) =>
  standard(
    defaultRequest<PaymentSession>('POST', `${dropInSession()}/multiple`, {
      shopperReference: getUserId(),
      discountCode,
      channel: platformName(),
      metadata,
    }),
  );

export const prepareAdyenPaymentWithOrderAndDiscount = () =>
  standard(defaultRequest<PaymentSession>('POST', dropInSession()));
