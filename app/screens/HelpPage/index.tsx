import { isAnonymousSelector } from '@/account/user/slice';
import { MenuPage } from '@/components/Menu/MenuPage';
import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { trackEvent } from '@/core/analytics/tracker';
import { openLink } from '@/core/device/openLink';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';

function chooseOrder(): void {
  trackEvent('help_picture_order');
  go('OrderHistory', { title: translate('app_menu:GeneralHelp.selectOrder.title') });
}

function openHelp(): void {
  trackEvent('menu_helpDesk_selected');
  openLink(translate('links:help_link'));
}

/** Help with an order, or with anything else. */
export function HelpPage() {
  const isAnonymous = useAppSelector(isAnonymousSelector);
  return (
    <MenuPage>
      <MenuSection>
        {!isAnonymous && (
          <MenuRow
            icon="my_orders"
            label={translate('app_menu:HelpWithPictureOrders.menu.label')}
            onPress={chooseOrder}
          />
        )}
        <MenuRow
          icon="customer_support"
          trailing="external_link"
          label={translate('app_menu:GeneralHelp.menu.label')}
          onPress={openHelp}
        />
      </MenuSection>
    </MenuPage>
  );
}
