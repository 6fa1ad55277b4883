import { useCallback, useEffect, useState } from 'react';
import { MenuRow } from '@/components/Menu/MenuRow';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { trackEvent } from '@/core/analytics/tracker';
import { useReturn } from '@/core/appContext/useReturn';
import { showGeneralError } from '@/core/generalError';
import { translate } from '@/core/texts/translate';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { systemLinks } from '@/platform/systemLinks';

/** Whether the app may notify the member, and the way to change that. */
export function NotificationPermission() {
  const [status, setStatus] = useState<PermissionStatus>();
  const check = useCallback(() => {
    permissions.checkNotifications().then(setStatus, () => setStatus('unavailable'));
  }, []);
  useEffect(check, [check]);
  // From the system's settings.
  useReturn(check);

  const change = async () => {
    try {
      if (status === 'denied') {
        setStatus(await permissions.requestNotifications(['alert', 'sound']));
        return;
      }
      trackEvent('menu_settings_selected');
      await systemLinks.openSettings();
    } catch (error) {
      console.warn('The permission cannot be changed', error);
      showGeneralError();
    }
  };
  const words = status && (
    <PrimaryText type="label">
      {translate('app_menu:Menu.notificationsStatus.label')}{' '}
      <PrimaryText type="label" style={{ fontWeight: 'bold' }}>
        {translate(`app_menu:Menu.notificationsStatus.${status}`)}
      </PrimaryText>
    </PrimaryText>
  );
  return (
    <MenuRow
      icon="notifications"
      trailing="external_link"
      label={translate('app_menu:Menu.manageNotifications.label')}
      detail={words}
      onPress={change}
    />
  );
}
