import type { SheetOutcome } from '../../app/shop/payments/sheet/types';
import type {
  PaymentData,
  PaymentDetails,
  PaymentMethod,
  PaymentResult,
  PaymentSession,
} from '../../app/shop/payments/types';
import type { CheckoutOrder } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { checkBook } from '../photoBooks/sizes';
import { ownMember, readBody, refuse, type Service, signedIn } from '../requests';
import { paymentOf } from '../shop/attempts';
import { cartOf, changeOrder, findOrder, ownOrder } from '../shop/orders';
import { type Agreement, agreementOn, pay, priceAgain } from '../shop/payments';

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

/** What a session stands for; whoever holds one may pay its order. */
interface SessionClaims {
  sessionId: string;
  userId: string;
  orderId: number;
  agreed: Agreement;
}

/** Asks for the money of an order at the price that it shows. */
function openSession(context: Context, order: CheckoutOrder): PaymentSession {
  checkBook(context, order);
  const { id: orderId, userId, countryCode } = order;
  const agreed = agreementOn(order);
  const sessionId = crypto.randomUUID();
  const claims: SessionClaims = { sessionId, userId, orderId, agreed };
  return {
    id: sessionId,
    sessionData: context.signing.sign(claims, HOUR),
    amount: agreed.amount,
    countryCode,
    reference: String(orderId),
  };
}

const readSession = ({ signing }: Context, sessionData = '') =>
  signing.read<SessionClaims>(sessionData) ??
  refuse(410, 'This took too long. Please start the payment again.');

/** The order that a session may still pay. One that this same session has paid is no surprise. */
function orderToPay(context: Context, { sessionId, userId, orderId }: SessionClaims): CheckoutOrder {
  const order = findOrder(context, userId, orderId) ?? refuse(404, 'We cannot find this order.');
  const isElsewhere = order.status !== 'pending' && paymentOf(context, order)?.sessionId !== sessionId;
  return isElsewhere ? refuse(409, 'This order was already placed.') : order;
}

const methodOf = (type = '') =>
  methods.find((method) => method.type === type) ?? refuse(400, 'This payment method is unknown.');

/** Payments of shop orders. Nothing outside is asked: a payment ends as it is told to, and well by itself. */
export const payments: Service = (routes, context) => {
  // Nobody hears of a payment that a stop could still undo.
  routes.on('POST', ['/checkout/*', '/_dropin/*'], async (_, next) => {
    await next();
    context.data.save();
  });

  routes.post('/checkout/paymentMethods', async (c) => {
    ownOrder(c, context, (await readBody<ForOrder>(c)).orderId);
    return c.json({ adyen: { paymentMethods: methods } });
  });

  routes.post('/checkout/session', async (c) => {
    const { orderId, returnUrl } = await readBody<ForOrder>(c);
    // At today's price, and only while it is a cart.
    const order = changeOrder(context, ownOrder(c, context, orderId), {});
    return c.json({ ...openSession(context, order), returnUrl });
  });

  routes.post('/checkout/payment', async (c) => {
    const { orderId, sessionData, paymentMethod, resultCode } = await readBody<PaymentData>(c);
    const order = ownOrder(c, context, orderId);
    const payment = pay(context, order, {
      paymentMethod: methodOf(paymentMethod?.type).type,
      resultCode,
      agreed: sessionData ? readSession(context, sessionData).agreed : undefined,
    });
    const result: PaymentResult = { resultCode: payment.resultCode, pspReference: String(order.id) };
    return c.json(result);
  });

  // The two calls of the payment sheet, which speaks for the bank and not for the member.
  routes.post('/_dropin/methods', async (c) => {
    const { sessionData } = await readBody<PaymentSession>(c);
    orderToPay(context, readSession(context, sessionData));
    return c.json(methods);
  });

  routes.post('/_dropin/result', async (c) => {
    const { sessionData, resultCode, paymentMethod } = await readBody<SheetOutcome>(c);
    const session = readSession(context, sessionData);
    const payment = pay(context, orderToPay(context, session), {
      paymentMethod: methodOf(paymentMethod).type,
      resultCode,
      agreed: session.agreed,
      sessionId: session.sessionId,
    });
    const result: PaymentResult = { resultCode: payment.resultCode };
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
  const cartOfMember = (uid: string) => cartOf(context, uid) ?? refuse(404, 'There is nothing to pay.');

  // The cart as it is.
  routes.post('/adyen/dropin/session', (c) => {
    const { uid } = signedIn(c, context) ?? refuse(401, 'Please sign in again.');
    return c.json(openSession(context, changeOrder(context, cartOfMember(uid), {})));
  });

  routes.post('/adyen/dropin/session/multiple', async (c) => {
    const { shopperReference, discountCode, metadata } = await readBody<ForCart>(c);
    const { uid } = ownMember(c, context, shopperReference);
    return c.json(openSession(context, changeOrder(context, cartOfMember(uid), { discountCode, metadata })));
  });
};
