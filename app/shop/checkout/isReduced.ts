import type { CheckoutOrder } from '../shop/types';

/** Whether its code has made an order cheaper. */
export const isReduced = ({ totalDiscount, totalVoucher }: CheckoutOrder) => totalDiscount + totalVoucher > 0;
