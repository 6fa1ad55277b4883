import { trackEvent } from '@/core/analytics/tracker';
import { refusalText } from '@/core/backend/ServiceError';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import { SlotsNotSentError } from '@/pictureOrders/upload/sendOrder';
import { ChangedElsewhereError } from '@/pictureOrders/upload/unsentSlots';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { dialogs } from '@/platform/dialogs';
import { monitoring } from '@/platform/watchers';

const text = (key: string) => translate(`app_screens:SizeSelection.${key}`);

/** There is nothing left to fill. */
export const tellSent = () =>
  dialogs.alert(text('sentElsewhere.title'), text('sentElsewhere.message'), [
    { text: translate('app_common:alert_confirm'), onPress: goBack },
  ]);

function tellOfUpload({ emptied, cause }: SlotsNotSentError): void {
  const reason = emptied.length > 0 ? text('uploadFailed.gone') : refusalText(cause);
  dialogs.alert(text('uploadFailed.title'), reason ?? text('uploadFailed.kept'));
}

/** The prints have not all reached the server. */
export function tell(error: unknown, orderId: string): void {
  if (error instanceof Abandoned) return;
  trackEvent('user_error', {
    screen: 'PictureOrderTemplateSelection',
    error_message: 'something went wrong with submission',
    orderId,
  });
  const { message } = error as Error;
  monitoring.breadcrumb({
    category: 'PictureOrderTemplateSelection',
    message: 'The picture order could not go on to its address',
    level: 'error',
    data: { orderId, message },
  });
  if (error instanceof SlotsNotSentError) tellOfUpload(error);
  else if (!(error instanceof ChangedElsewhereError)) tellFailure(error);
  else if (error.isSent) tellSent();
  else dialogs.alert(text('changedElsewhere.title'), text('changedElsewhere.message'));
}
