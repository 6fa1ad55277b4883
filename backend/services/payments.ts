import type {
  Amount,
  PaymentData,
  PaymentDetails,
  PaymentMethod,
  PaymentResult,
  PaymentSession,
} from '../../app/shop/payments/types';
import type { CheckoutOrder } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { ownMember, readBody, refuse, type Service } from '../requests';
import { cartOf, changeOrder, ownOrder } from '../shop/orders';
import { pay, paymentOf, priceAgain } from '../shop/payments';

const methods: PaymentMethod[] = [
  { type: 'ideal', name: 'iDEAL' },
  { type: 'visa', name: 'Visa' },
  { type: 'mc', name: 'Mastercard' },
  { type: 'paypal', name: 'PayPal' },
];

const HOUR = 3_600_000;

interface ForOrder {
  orderId: number | string;
  returnUrl?: string;
}

/** Asks for the money of an order at the price that it shows. */
function openSession({ signing }: Context, order: CheckoutOrder): PaymentSession {
  const { id, totalToCharge, currency, countryCode } = order;
  const amount = { value: totalToCharge, currency };
  return {
    id: crypto.randomUUID(),
    sessionData: signing.sign({ amount }, HOUR),
    amount,
    countryCode,
    reference: String(id),
  };
}

/** Payments of shop orders. Nothing outside is asked: a payment ends as it is told to, and well by itself. */
export const payments: Service = (routes, context) => {
  // Nobody hears of a payment that a stop could still undo.
  routes.use('/checkout/*', async (_, next) => {
    await next();
    context.data.save();
  });

  routes.post('/checkout/paymentMethods', async (c) => {
    ownOrder(c, context, (await readBody<ForOrder>(c)).orderId);
    return c.json({ adyen: { paymentMethods: methods } });
  });

  routes.post('/checkout/session', async (c) => {
    const { orderId, returnUrl } = await readBody<ForOrder>(c);
    // Refuses an order that is no longer a cart.
    const order = changeOrder(context, ownOrder(c, context, orderId), {});
    return c.json({ ...openSession(context, order), returnUrl });
  });

  routes.post('/checkout/payment', async (c) => {
    const { orderId, sessionData, paymentMethod, resultCode } = await readBody<PaymentData>(c);
    const order = ownOrder(c, context, orderId);
    const method = methods.find(({ type }) => type === paymentMethod?.type);
    if (!method) return refuse(400, 'This payment method is unknown.');
    if (order.products.length === 0) refuse(400, 'There is nothing to pay.');
    const session = context.signing.read<{ amount: Amount }>(sessionData ?? '');
    if (sessionData && !session) refuse(410, 'This took too long. Please start the payment again.');
    const payment = pay(context, order, {
      paymentMethod: method.type,
      resultCode,
      agreed: session?.amount,
    });
    const result: PaymentResult = { resultCode: payment.resultCode, pspReference: String(order.id) };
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
    const order = priceAgain(context, ownOrder(c, context, (await readBody<ForOrder>(c)).orderId));
    if (order.products.length === 0 || order.totalToCharge > 0) return c.json({ status: order.status });
    pay(context, order, { paymentMethod: 'prepaid' });
    return c.json({ status: 'fulfilled' });
  });

  routes.get('/payments/order/:id', (c) =>
    c.json(paymentOf(context, ownOrder(c, context, c.req.param('id')))),
  );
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
    return c.json(openSession(context, changeOrder(context, cart, { discountCode, metadata })));
  });
};
