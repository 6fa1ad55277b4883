import { translate } from '@/core/texts/translate';
import { openAppSettings } from '@/media/photoSelector/cameraRoll';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import type { PermissionStatus } from '@/platform/permissions/types';

interface NoAccessProps {
  access: PermissionStatus;
  onAsk: () => void;
}

/** In place of the photos that the member has not opened to the app. */
export const NoAccess = ({ access, onAsk }: NoAccessProps) =>
  access === 'denied' ? (
    <ScreenMessage
      title={translate('app_momentSelector:PhotoSelector.access.title')}
      text={translate('app_momentSelector:PhotoSelector.access.denied')}
      button={translate('app_momentSelector:PhotoSelector.access.ask.button')}
      onPress={onAsk}
    />
  ) : (
    <ScreenMessage
      title={translate('app_momentSelector:PhotoSelector.access.title')}
      text={translate('app_momentSelector:PhotoSelector.access.blocked')}
      button={translate('app_momentSelector:PhotoSelector.access.settings.button')}
      onPress={() => openAppSettings(true)}
    />
  );
