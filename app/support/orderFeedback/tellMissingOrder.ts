import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';

interface MissingOrder {
  error_message: string;
  orderId?: string;
  type?: string;
  status?: string;
}

/** There is nothing to rate: `close` is all that is left. */
export function tellMissingOrder(facts: MissingOrder, close: () => void): void {
  trackEvent('user_error', { screen: 'OrderFeedback', ...facts });
  dialogs.alert(
    translate('app_orderFeedback:LoadingOrder.Error.title'),
    translate('app_orderFeedback:LoadingOrder.Error.message'),
    [{ text: translate('app_common:alert_confirm'), onPress: close }],
    { cancelable: false },
  );
}
