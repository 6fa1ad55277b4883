import { i18n } from '@/core/texts/i18n';
import { translate } from '@/core/texts/translate';

/** How the provider calls a way to pay, and whether the member's language has a name for it. */
export function paymentLabel(method: string): { label: string; isNamed: boolean } {
  const key = `shop:OrderStatus.payment.method.${method}`;
  const isNamed = method !== '' && i18n.exists(key);
  return { label: isNamed ? translate(key) : method, isNamed };
}
