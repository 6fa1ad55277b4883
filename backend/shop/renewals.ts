import type { Context } from '../context';
import { addAttempt, paymentOf } from './attempts';
import { bookRenewal, ordersOf } from './orders';

/** What a member agrees to later charges with. */
const AGREEMENTS = ['subscription', 'contract'];

/** How the member has last agreed to be charged. */
function paymentMethodOf(context: Context, uid: string): string {
  const agreement = ordersOf(context, uid).findLast(
    ({ statusPayment, products }) =>
      statusPayment === 'authorised' && products.some(({ type }) => AGREEMENTS.includes(type)),
  );
  return (agreement && paymentOf(context, agreement)?.paymentMethod) ?? '';
}

/** Charges a member for a plan that goes on. The order history shows it. */
export function chargeRenewal(context: Context, uid: string, packageId: string): void {
  const order = bookRenewal(context, uid, packageId);
  addAttempt(context, order, {
    orderId: order.id,
    paymentMethod: paymentMethodOf(context, uid),
    amount: { value: order.totalToCharge, currency: order.currency },
    resultCode: 'Authorised',
  });
}
