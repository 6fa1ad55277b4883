import { useEffect, useState } from 'react';
import { MenuPage } from '@/components/Menu/MenuPage';
import { MenuSection } from '@/components/Menu/MenuSection';
import { MenuSwitch } from '@/components/Menu/MenuSwitch';
import { showGeneralError } from '@/core/generalError';
import { translate } from '@/core/texts/translate';
import { includesScreenshots, setIncludesScreenshots } from '@/support/screenshots';

/** What the member has set for this device. */
export function GeneralSettingsPage() {
  const [withScreenshots, setWithScreenshots] = useState(false);
  useEffect(() => {
    includesScreenshots().then(setWithScreenshots);
  }, []);

  const change = async (isOn: boolean) => {
    try {
      await setIncludesScreenshots(isOn);
      setWithScreenshots(isOn);
    } catch {
      showGeneralError();
    }
  };
  return (
    <MenuPage>
      <MenuSection title={translate('app_menu:PhotoSettings.title')}>
        <MenuSwitch
          icon="settings"
          label={translate('app_menu:Menu.GeneralSettings.includeScreenshots.label')}
          value={withScreenshots}
          onChange={change}
        />
      </MenuSection>
    </MenuPage>
  );
}
