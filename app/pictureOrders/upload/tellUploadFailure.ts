import { refusalText } from '@/core/backend/ServiceError';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import { dialogs } from '@/platform/dialogs';
import { SlotsNotSentError } from './sendOrder';
import { ChangedElsewhereError } from './unsentSlots';

const text = (key: string) => translate(`app_screens:SizeSelection.${key}`);

/** There is nothing left to fill. */
export const tellSent = () =>
  dialogs.alert(text('sentElsewhere.title'), text('sentElsewhere.message'), [
    { text: translate('app_common:alert_confirm'), onPress: goBack },
  ]);

function tellOfSlots({ emptied, cause }: SlotsNotSentError): void {
  const reason = emptied.length > 0 ? text('uploadFailed.gone') : refusalText(cause);
  dialogs.alert(text('uploadFailed.title'), reason ?? text('uploadFailed.kept'));
}

/** Why the server does not have the order as it is shown. */
export function tellUploadFailure(error: unknown): void {
  if (error instanceof SlotsNotSentError) tellOfSlots(error);
  else if (!(error instanceof ChangedElsewhereError)) tellFailure(error);
  else if (error.isSent) tellSent();
  else dialogs.alert(text('changedElsewhere.title'), text('changedElsewhere.message'));
}
