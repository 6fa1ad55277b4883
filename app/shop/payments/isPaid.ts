import type { PaymentResultCode } from './types';

const PAID: Lowercase<PaymentResultCode>[] = ['authorised', 'received', 'pending'];

/** Whether the order goes out: some money arrives days later. */
export const isPaid = ({ resultCode }: { resultCode: string }) =>
  PAID.some((code) => code === resultCode.toLowerCase());
