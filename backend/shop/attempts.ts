import type { OrderPayment } from '../../app/shop/payments/types';
import type { CheckoutOrder } from '../../app/shop/shop/types';
import type { Context } from '../context';

/** With the session of the payment sheet that it was made in, if it was. */
type KeptPayment = OrderPayment & { sessionId?: string };

const nodeOf = ({ userId, id }: CheckoutOrder) => `Payments/${userId}/${id}`;

/** Every attempt to pay an order, the last one at the end. */
const attemptsAt = ({ tree }: Context, order: CheckoutOrder) =>
  (tree.get(nodeOf(order)) ?? []) as KeptPayment[];

export const paymentOf = (context: Context, order: CheckoutOrder) =>
  attemptsAt(context, order).at(-1) ?? null;

export const addAttempt = (context: Context, order: CheckoutOrder, payment: KeptPayment) =>
  context.tree.set(nodeOf(order), [...attemptsAt(context, order), payment]);
