import type { OrderPayment } from '../../app/shop/payments/types';
import type { CheckoutOrder } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { redeemCoupon } from './coupons';
import { saveOrder } from './orders';

const path = ({ userId, id }: Pick<CheckoutOrder, 'userId' | 'id'>) => `Payments/${userId}/${id}`;

export const paymentOf = ({ tree }: Context, order: CheckoutOrder) =>
  tree.get(path(order)) as OrderPayment | null;

/** Takes the money for an order. An order is paid once: the second time answers with the first payment. */
export function pay(context: Context, order: CheckoutOrder, paymentMethod: string): OrderPayment {
  const earlier = paymentOf(context, order);
  if (earlier) return earlier;
  const { id, userId, totalToCharge, currency, discountCode } = order;
  const payment: OrderPayment = {
    orderId: id,
    paymentMethod,
    amount: { value: totalToCharge, currency },
    resultCode: 'Authorised',
  };
  context.tree.set(path(order), payment);
  saveOrder(context, { ...order, status: 'fulfilled', statusPayment: 'authorised' });
  if (discountCode) redeemCoupon(context, discountCode, userId);
  context.later.plan('fulfil shop order', `${userId}/${id}`);
  return payment;
}
