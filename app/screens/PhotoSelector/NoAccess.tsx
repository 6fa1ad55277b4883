import { translate } from '@/core/texts/translate';
import { openAppSettings } from '@/media/photoSelector/cameraRoll';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import type { PermissionStatus } from '@/platform/permissions/types';

interface NoAccessProps {
  access: PermissionStatus;
  onAsk: () => void;
}

/** In place of the photos that the member has not opened to the app. */
export function NoAccess({ access, onAsk }: NoAccessProps) {
  const texts = 'app_momentSelector:PhotoSelector.access';
  const canAsk = access === 'denied';
  return (
    <ScreenMessage
      title={translate(`${texts}.title`)}
      text={translate(`${texts}.${canAsk ? 'denied' : 'blocked'}`)}
      button={translate(`${texts}.${canAsk ? 'ask' : 'settings'}.button`)}
      onPress={canAsk ? onAsk : () => openAppSettings(true)}
    />
  );
}
