import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import { permissions } from '@/platform/permissions';
import { systemLinks } from '@/platform/systemLinks';

function offerSettings(): void {
  dialogs.alert(
    translate('app_alerts:AndroidPermission.RequestMedia.Error.title'),
    translate('app_alerts:AndroidPermission.RequestMedia.Error.message'),
    [
      { text: translate('app_alerts:Common.cancel.button'), style: 'cancel' },
      {
        text: translate('app_alerts:Button.OK.label'),
        onPress: () => systemLinks.openSettings().catch((error) => console.error(error)),
      },
    ],
  );
}

/** Whether the app may read the device's pictures; asks the member where that is still possible. */
export async function checkAndroidPhotoPermissions(): Promise<boolean> {
  try {
    let status = await permissions.checkMediaImages();
    if (status === 'denied') status = await permissions.requestMediaImages();
    if (status === 'blocked') offerSettings();
    return status === 'granted' || status === 'limited';
  } catch {
    return false;
  }
}
