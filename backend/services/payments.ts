import type {
  PaymentData,
  PaymentDetails,
  PaymentMethod,
  PaymentResult,
  PaymentSession,
} from '../../app/shop/payments/types';
import type { CheckoutOrder } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { ownMember, readBody, refuse, type Service } from '../requests';
import { fulfilOrder } from '../shop/fulfilment';
import { cartOf, changeOrder, ownOrder } from '../shop/orders';
import { pay, paymentOf } from '../shop/payments';

const methods: PaymentMethod[] = [
  { type: 'ideal', name: 'iDEAL' },
  { type: 'visa', name: 'Visa' },
  { type: 'mc', name: 'Mastercard' },
  { type: 'paypal', name: 'PayPal' },
];

interface ForOrder {
  orderId: number | string;
  returnUrl?: string;
}

/** Prices the order again: a gift code may have been used elsewhere since. */
function openSession(
  context: Context,
  order: CheckoutOrder,
  changes: Parameters<typeof changeOrder>[2] = {},
): PaymentSession {
  const { id, totalToCharge, currency, countryCode } = changeOrder(context, order, changes);
  return {
    id: `session-${id}-${totalToCharge}`,
    sessionData: String(id),
    amount: { value: totalToCharge, currency },
    countryCode,
    reference: String(id),
  };
}

/** Payments of shop orders. Nothing outside is asked: every payment that names a method is authorised. */
export const payments: Service = (routes, context) => {
  routes.post('/checkout/paymentMethods', async (c) => {
    ownOrder(c, context, (await readBody<ForOrder>(c)).orderId);
    return c.json({ adyen: { paymentMethods: methods } });
  });

  routes.post('/checkout/session', async (c) => {
    const { orderId, returnUrl } = await readBody<ForOrder>(c);
    return c.json({ ...openSession(context, ownOrder(c, context, orderId)), returnUrl });
  });

  routes.post('/checkout/payment', async (c) => {
    const { orderId, paymentMethod } = await readBody<PaymentData>(c);
    const order = ownOrder(c, context, orderId);
    if (!methods.some(({ type }) => type === paymentMethod?.type))
      refuse(400, 'This payment method is unknown.');
    if (order.products.length === 0) refuse(400, 'There is nothing to pay.');
    const { resultCode } = pay(context, order, paymentMethod?.type ?? '');
    const result: PaymentResult = { resultCode, pspReference: String(order.id) };
    return c.json(result);
  });

  // After a visit to the bank's page: the payment that began there.
  routes.post('/checkout/validate-redirect', async (c) => {
    const { paymentData } = await readBody<PaymentDetails>(c);
    const payment = paymentOf(context, ownOrder(c, context, paymentData));
    const result: PaymentResult = { resultCode: payment?.resultCode ?? 'Refused' };
    return c.json(result);
  });

  routes.post('/checkout/free', async (c) => {
    const order = ownOrder(c, context, (await readBody<ForOrder>(c)).orderId);
    if (order.products.length === 0 || order.totalToCharge > 0) return c.json({ status: order.status });
    pay(context, order, 'prepaid');
    return c.json({ status: 'fulfilled' });
  });

  routes.get('/payments/order/:id', (c) =>
    c.json(paymentOf(context, ownOrder(c, context, c.req.param('id')))),
  );

  context.later.on('fulfil shop order', (id) => {
    const [uid = '', orderId = ''] = id.split('/');
    fulfilOrder(context, uid, orderId);
  });
};

interface ForCart {
  shopperReference: string;
  discountCode: string;
  metadata: CheckoutOrder['metadata'];
}

/** The older way to the same payment sheet, at the main service: always for the member's cart. */
export const cartPayments: Service = (routes, context) => {
  routes.post('/adyen/dropin/session/multiple', async (c) => {
    const { shopperReference, discountCode, metadata } = await readBody<ForCart>(c);
    const { uid } = ownMember(c, context, shopperReference);
    const cart = cartOf(context, uid) ?? refuse(404, 'There is nothing to pay.');
    return c.json(openSession(context, cart, { discountCode, metadata }));
  });
};
