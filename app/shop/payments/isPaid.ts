import type { PaymentResultCode } from './types';

const PAID: string[] = ['Authorised', 'Received', 'Pending'] satisfies PaymentResultCode[];

/** Whether the order goes out: some money arrives days later. */
export const isPaid = ({ resultCode }: { resultCode: string }) => PAID.includes(resultCode);
