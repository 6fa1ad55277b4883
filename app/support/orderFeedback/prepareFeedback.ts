import type { OrderRating } from './types';

/** What a member says of an order, as an e-mail. */
export async function prepareFeedback({
  orderId,
  reason = [],
  comment,
  rating,
}: Partial<OrderRating> & Pick<OrderRating, 'orderId'>) {
  const subject = `Order Feedback: ${orderId}${rating ? ` (${rating}/5) ` : ''}`;
  const reasons = reason.map((one) => ` ${one},`).join('');
  const body = `Feedback:${reasons}${comment ? `\nAdditional Comments:\n${comment}` : ''}`;
  return { subject, message: `${subject}\n${body}` };
}
