import { useState } from 'react';
import { MenuRow } from '@/components/Menu/MenuRow';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { removedSharedDir } from '@/media/sharedImages/sharedFiles';

/** Deletes what other apps have handed over, and says how that went until the page is left. */
export function ClearSharedFiles() {
  const [status, setStatus] = useState<'busy' | 'done' | 'error'>();
  const clear = async () => {
    trackEvent('clear_shared_files');
    setStatus('busy');
    try {
      await removedSharedDir();
      trackEvent('clear_shared_files_success');
      setStatus('done');
    } catch {
      trackEvent('clear_shared_files_error');
      setStatus('error');
    }
  };
  return (
    <MenuRow
      icon="refresh"
      label={translate('app_menu:Menu.clearSharedFiles.label')}
      detail={translate(
        status
          ? `app_screens:Settings.clearSharedFiles.${status}.label`
          : 'app_menu:Menu.clearSharedFiles.explainer.label',
      )}
      isBusy={status === 'busy'}
      onPress={clear}
    />
  );
}
