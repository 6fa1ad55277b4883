import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';

/** For what the member asked for and did not get, where nothing better can be said. */
export const showGeneralError = () =>
  dialogs.alert(translate('app_error:General.Error.title'), translate('app_error:General.Error.description'));
