import { translate } from '@/core/texts/translate';
import { ScreenMessage } from './ScreenMessage';

/** In the place of what could not be loaded. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <ScreenMessage
    title={translate('app_error:General.Error.title')}
    text={translate('app_error:unable_to_fetch_data_message')}
    button={translate('web-app:SendSlide.album.sentError.button')}
    onPress={onRetry}
  />
);
