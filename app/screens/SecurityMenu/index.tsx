import { isAnonymousSelector } from '@/account/user/slice';
import { MenuPage } from '@/components/Menu/MenuPage';
import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { trackEvent } from '@/core/analytics/tracker';
import { openLink } from '@/core/device/openLink';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { ClearSharedFiles } from './ClearSharedFiles';

function toDataRemoval(): void {
  trackEvent('menu_settings_selected');
  go('DeleteUserInfo', { title: translate('app_screens:Profile_deleteUser') });
}

/** What touches the member's account and data. */
export function SecurityMenu() {
  const isAnonymous = useAppSelector(isAnonymousSelector);
  return (
    <MenuPage>
      <MenuSection>
        {!isAnonymous && (
          <MenuRow
            icon="security"
            label={translate('app_menu:Menu.resetPassword.label')}
            onPress={() => go('EditPassword', { title: translate('app_screens:EditPassword_title') })}
          />
        )}
        <ClearSharedFiles />
        {!isAnonymous && (
          <MenuRow
            icon="warning"
            label={translate('app_menu:Menu.deleteData.label')}
            detail={translate('app_menu:Menu.deleteData.explainer.label')}
            onPress={toDataRemoval}
          />
        )}
      </MenuSection>
      <MenuSection title={translate('app_menu:TermsAndPrivacy.title')}>
        <MenuRow
          icon="shield"
          trailing="external_link"
          label={translate('app_menu:Menu.termsAndConditions.label')}
          onPress={() => openLink(translate('links:terms_and_conditions'))}
        />
        <MenuRow
          icon="shield"
          trailing="external_link"
          label={translate('app_menu:Menu.privacyPolicy.label')}
          onPress={() => openLink(translate('links:privacy_policy'))}
        />
      </MenuSection>
    </MenuPage>
  );
}
