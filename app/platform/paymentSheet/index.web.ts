export { PaymentSheetError } from './PaymentSheetError';
export { paymentSheet } from './paymentSheet';
