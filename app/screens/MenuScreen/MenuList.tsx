import { SettingsIcon } from '@/components/Icons/SettingsIcon';
import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { buildConfig } from '@/platform/buildConfig';
import type { EntryKey } from './entries';
import { MGMPromoCard } from './MGMPromoCard';
import { ProfileSection } from './ProfileSection';

interface MenuListProps {
  onSelect: (entry: EntryKey) => void;
  onRedeemCode: () => void;
  onRateApp: () => void;
  onSignOut: () => void;
}

export function MenuList({ onSelect, onRedeemCode, onRateApp, onSignOut }: MenuListProps) {
  const table = useTable();
  return (
    <>
      <ProfileSection onPress={() => onSelect('profile')} />
      <MGMPromoCard onPress={() => onSelect('mgm')} />

      <MenuSection title={translate('app_menu:MyFotellaSection.title')}>
        <MenuRow
          icon="my_orders"
          label={translate('app_menu:Menu.myOrders.label')}
          onPress={() => onSelect('orderHistory')}
        />
        <MenuRow
          icon="subscription"
          label={translate('app_menu:Menu.subscription.label')}
          onPress={() => onSelect('subscription')}
        />
        <MenuRow
          icon="address_book"
          label={translate('app_menu:Menu.addressBook.label')}
          onPress={() => onSelect('addresses')}
        />
      </MenuSection>

      <MenuSection title={translate('app_menu:BenefitsSection.title')}>
        <MenuRow icon="gift" label={translate('app_menu:Menu.redeemCode.label')} onPress={onRedeemCode} />
        <MenuRow
          icon="inbox"
          label={translate('app_menu:Menu.inbox.label')}
          onPress={() => onSelect('inbox')}
        />
        <MenuRow icon="award" label={translate('app_menu:Menu.mgm.label')} onPress={() => onSelect('mgm')} />
      </MenuSection>

      <MenuSection title={translate('app_menu:MoreSection.title')}>
        <MenuRow
          icon="customer_support"
          label={translate('app_menu:Menu.customerService.label')}
          onPress={() => onSelect('helpDesk')}
        />
        <MenuRow
          icon="settings"
          label={translate('app_menu:Menu.generalSettings.label')}
          onPress={() => onSelect('general_settings')}
        />
        <MenuRow
          icon="security"
          label={translate('app_menu:Menu.security.label')}
          onPress={() => onSelect('security')}
        />
        <MenuRow
          icon="notifications"
          label={translate('app_menu:Menu.notifications.label')}
          onPress={() => onSelect('notifications')}
        />
        <MenuRow
          icon="review"
          trailing="external_link"
          label={translate('app_menu:Menu.rateApp.label')}
          onPress={onRateApp}
        />
      </MenuSection>

      <MenuSection>
        <MenuRow
          icon="sign_out"
          trailing="none"
          color={table['warning-label-red']}
          label={translate('app_menu:Menu.signOut.label')}
          onPress={onSignOut}
        />
        {buildConfig.get('FOTELLA_VARIANT') === 'debug' && (
          <MenuRow
            icon={<SettingsIcon stroke={table['logo-tint-color']} />}
            label={translate('app_menu:Menu.settings.label')}
            onPress={() => onSelect('settings')}
          />
        )}
      </MenuSection>
    </>
  );
}
