/** "Authorised", "Received" and "Pending" count as success. */
export type PaymentResultCode = 'Authorised' | 'Received' | 'Pending' | 'Refused' | 'Cancelled' | 'Error';

export interface Amount {
  /** In minor units. */
  value: number;
  currency: string;
}

/** What the payment sheet needs to ask for the money of one order. */
export interface PaymentSession {
  id: string;
  sessionData: string;
  amount: Amount;
  countryCode: string;
  returnUrl?: string;
  /** The order's id as text. */
  reference: string;
  /** Such as "nl-NL": the app adds it, for the sheet's own words. */
  shopperLocale?: string;
}

/** What is paid for, and with whom. */
export interface PaymentConfiguration {
  /** Of new orders. */
  countryCode: string;
  currency: string;
  /** In minor units. */
  amount: number;
  merchantAccount: string;
  merchantName: string;
  shopperLocale: string;
  shopperReference: string;
}

/** What a build knows of its payment service. */
export interface PaymentEnvironment {
  /** Where a bank's page leads back to. */
  returnUrl: string;
}

export interface PaymentMethod {
  type: string;
  name: string;
}

export interface PaymentMethodsAnswer {
  adyen: { paymentMethods: PaymentMethod[] };
}

/** What the payment sheet hands over when the member pays. */
export interface PaymentData {
  orderId: string;
  /** Of the session that the sheet was opened with: the member pays its amount or nothing. */
  sessionData?: string;
  paymentMethod: { type: string };
  /** What a test payment is to result in. */
  resultCode?: PaymentResultCode;
  returnUrl?: string;
  [detail: string]: unknown;
}

export interface PaymentDetails {
  details: Record<string, unknown>;
  paymentData?: string;
}

export interface PaymentResult {
  resultCode: PaymentResultCode;
  pspReference?: string;
  /** What the sheet must do before the payment can go on, such as opening the bank's page. */
  action?: Record<string, unknown>;
}

/** The payment of an order, as its status screen names it. */
export interface OrderPayment {
  orderId: number;
  /** "ideal", "visa", ... */
  paymentMethod: string;
  amount: Amount;
  resultCode: PaymentResultCode;
}
