import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { ClassicMonthlyPackageId } from '@/shop/shop/skuGroups';
import { subscriptionPackageSelector } from '@/subscriptions/subscription/slice';

interface SettingsProps {
  onChangePaymentMethod: () => void;
  onManage: () => void;
}

export function Settings({ onChangePaymentMethod, onManage }: SettingsProps) {
  const packageId = useAppSelector(subscriptionPackageSelector);
  return (
    <MenuSection title={translate('app_menu:SubscriptionSettings.title')}>
      <MenuRow
        icon="credit_card"
        label={translate('app_menu:Menu.changePaymentMethod.label')}
        onPress={onChangePaymentMethod}
      />
      {packageId === ClassicMonthlyPackageId && (
        <MenuRow
          icon="pay_ahead"
          label={translate('app_menu:Menu.payAhead.label')}
          onPress={() => go('UpsellMembership')}
        />
      )}
      <MenuRow
        icon="award"
        label={translate('app_menu:Menu.mgm.label')}
        onPress={() => go('MemberGetMemberScreen_Modal')}
      />
      <MenuRow
        icon="subscription"
        label={translate('app_menu:Menu.manageSubscription.label')}
        onPress={onManage}
      />
    </MenuSection>
  );
}
