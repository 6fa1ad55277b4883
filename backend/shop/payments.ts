import { isDeepStrictEqual } from 'node:util';
import type { Amount, OrderPayment, PaymentResultCode } from '../../app/shop/payments/types';
import type { CheckoutOrder, CheckoutOrderMetadata } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { restOn } from '../memberships/changes';
import { isPlan } from '../memberships/plans';
import { membershipOf } from '../memberships/records';
import { closePhotoBook } from '../photoBooks/closing';
import { bookIn, checkBook } from '../photoBooks/sizes';
import { refuse } from '../requests';
import { addAttempt, paymentOf } from './attempts';
import { redeemCoupon } from './coupons';
import { fulfilOrder } from './fulfilment';
import { changeOrder, findOrder, saveOrder } from './orders';
import { isWanted } from './orderTotals';

const DAY = 86_400_000;

/** What the result of an attempt makes of an order's payment. */
const statusPayments: Record<PaymentResultCode, 'authorised' | 'pending' | 'rejected'> = {
  Authorised: 'authorised',
  Received: 'pending',
  Pending: 'pending',
  Refused: 'rejected',
  Cancelled: 'rejected',
  Error: 'rejected',
};

/** A cart at today's prices: a code may have been used elsewhere since. A placed order keeps its own. */
export const priceAgain = (context: Context, order: CheckoutOrder) =>
  order.status === 'pending' ? changeOrder(context, order, {}) : order;

/** What a member agrees to: this money for these things. */
export interface Agreement {
  amount: Amount;
  units: Record<string, number>;
  extras: CheckoutOrderMetadata;
}

export const agreementOn = ({
  totalToCharge,
  currency,
  products,
  metadata = {},
}: CheckoutOrder): Agreement => ({
  amount: { value: totalToCharge, currency },
  units: Object.fromEntries(products.filter(isWanted).map(({ sku, units }) => [sku, units])),
  extras: metadata,
});

/** Nobody pays for nothing, nor for a plan that the next line replaces, nor for a book that cannot be printed. */
function checkContent(context: Context, order: CheckoutOrder): void {
  const { products } = order;
  if (!products.some(isWanted)) refuse(400, 'There is nothing to pay.');
  const plans = products.filter(({ sku }) => isPlan(sku)).reduce((sum, { units }) => sum + units, 0);
  if (plans > 1) refuse(409, 'You can buy one membership at a time. Please take the others out.');
  checkBook(context, order);
}

interface Attempt {
  paymentMethod: string;
  resultCode?: PaymentResultCode;
  /** Nobody asked the member when it is absent. */
  agreed?: Agreement;
  sessionId?: string;
}

/** Tries to take the money for an order. An order is paid once: later attempts are answered with that payment. */
export function pay(
  context: Context,
  order: CheckoutOrder,
  { paymentMethod, resultCode = 'Authorised', agreed, sessionId }: Attempt,
): OrderPayment {
  const earlier = paymentOf(context, order);
  if (earlier && order.statusPayment !== 'rejected') return earlier;
  const priced = priceAgain(context, order);
  checkContent(context, priced);
  const { id, userId, discountCode, totalDiscount, totalVoucher } = priced;
  const agreement = agreementOn(priced);
  if (agreed && !isDeepStrictEqual(agreed, agreement)) {
    refuse(409, 'Your order has changed. Please look at it again.');
  }
  const statusPayment = Object.hasOwn(statusPayments, resultCode)
    ? statusPayments[resultCode]
    : refuse(400, 'A payment cannot end like this.');
  const payment = { orderId: id, paymentMethod, amount: agreement.amount, resultCode, sessionId };
  addAttempt(context, order, payment);

  const isPlaced = statusPayment !== 'rejected';
  saveOrder(context, { ...priced, statusPayment, status: isPlaced ? 'fulfilled' : priced.status });
  if (isPlaced) {
    closePhotoBook(context, userId, bookIn(priced));
    if (discountCode && totalDiscount + totalVoucher > 0) redeemCoupon(context, discountCode, userId);
    context.later.plan('fulfil shop order', userId, String(id));
  }
  if (statusPayment === 'pending') {
    context.later.plan('settle payment', userId, String(id), context.now() + DAY);
  }
  return payment;
}

/** The money has arrived. */
export function settlePayment(context: Context, uid: string, id: string): void {
  const order = findOrder(context, uid, id);
  if (order?.statusPayment !== 'pending') return;
  const earlier = membershipOf(context, uid);
  saveOrder(context, { ...order, statusPayment: 'authorised' });
  fulfilOrder(context, uid, id);
  if (earlier && order.products.some(({ sku }) => isPlan(sku)))
    restOn(context, earlier, Date.parse(order.updatedAt));
}
