import { translateOr } from '@/core/texts/translate';
import type { CheckoutOrder } from './types';

/** How it stands with an order, in a word; '' when there is none for it. Some are placed before they are paid. */
export const orderStatusText = ({ status, statusPayment }: CheckoutOrder) =>
  translateOr('', `shop:order.status.${statusPayment === 'pending' ? 'pending' : status}`);
