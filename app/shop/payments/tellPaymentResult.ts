import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import type { PaymentResult } from './types';

/** For a screen that stays open when a payment has ended. */
export function tellPaymentResult({ resultCode }: PaymentResult): void {
  const text = `shop:CheckoutPaymentResult.${resultCode}`;
  dialogs.alert(translate(`${text}.title`), translate(`${text}.description`));
}
