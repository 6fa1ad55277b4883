/*
 * Fixes the defaults of a payment and, once as the module loads, picks the app's return address by
 * comparing the build's variant with 'debug'.
 */
import { buildConfig } from '@/platform/buildConfig';
import type { PaymentConfiguration, PaymentEnvironment } from './types';

export const DEFAULT_PAYMENT_CONFIGURATION: PaymentConfiguration = {
  countryCode: 'NL',
  currency: 'EUR',
  amount: 0,
  merchantAccount: 'Fotella',
  merchantName: 'MyStore',
  shopperLocale: 'NL',
  shopperReference: 'Checkout Shopper',
};

export const PAYMENT_ENVIRONMENT: PaymentEnvironment = {
  returnUrl: buildConfig.get('FOTELLA_VARIANT') === 'debug' ? 'fotella-staging://' : 'fotella://',
};
