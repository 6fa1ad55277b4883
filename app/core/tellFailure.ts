import { translate } from '@/core/texts/translate';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { dialogs } from '@/platform/dialogs';
import { failureText } from './backend/ServiceError';

/** Tells the member why they did not get what they asked for, if anybody still waits for it. */
export function tellFailure(
  failure: unknown,
  title = translate('app_error:something_went_wrong_title'),
): void {
  if (failure instanceof Abandoned) return;
  dialogs.alert(title, failureText(failure));
}
