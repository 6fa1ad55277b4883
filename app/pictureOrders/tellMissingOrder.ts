import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import { dialogs } from '@/platform/dialogs';

/** There is no such set: back is all that is left. */
export function tellMissingOrder(orderId: string): void {
  const error_message = 'could not load order';
  trackEvent('user_error', { screen: 'PictureOrderPreview', error_message, orderId });
  dialogs.alert(
    translate('app_error:something_went_wrong_title'),
    translate('app_error:Checkout.Error.description'),
    [{ text: translate('app_common:alert_confirm'), onPress: goBack }],
  );
}
