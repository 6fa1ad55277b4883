import { StyleSheet, View } from 'react-native';
import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { useOrderHistory } from '@/shop/shop/useOrderHistory';
import { LastOrderView } from './LastOrderView';

const openOrder = (orderId: number) => go('OrderStatus', { orderId, title: String(orderId) });

/** The order that the member probably asks about, and the pages on which most questions are settled. */
export function SelfService() {
  const { orders, phase, load } = useOrderHistory();
  const [latestOrder] = orders;
  const lastOrder = translate('app_screens:CustomerService.yourLastOrder.label');
  return (
    <MenuSection title={translate('app_screens:CustomerService.doItYourself.title')}>
      {latestOrder && (
        <View>
          <PrimaryText type="label" style={styles.label}>
            {lastOrder}
          </PrimaryText>
          <LastOrderView latestOrder={latestOrder} onPressHandler={openOrder} />
        </View>
      )}
      {!latestOrder && phase === 'failed' && (
        <MenuRow
          icon="refresh"
          trailing="none"
          label={lastOrder}
          detail={translate('app_error:unable_to_fetch_data_message')}
          onPress={load}
        />
      )}
      <MenuRow
        icon="my_orders"
        label={translate('app_menu:Menu.allOrders.label')}
        onPress={() => go('OrderHistory')}
      />
      <MenuRow
        icon="profile"
        label={translate('app_menu:Menu.editPersonalInformation.label')}
        onPress={() => go('UserProfile')}
      />
      <MenuRow
        icon="address_book"
        label={translate('app_menu:Menu.manageAddresses.label')}
        onPress={() => go('ProfileAddresses')}
      />
      <MenuRow
        icon="subscription"
        label={translate('app_menu:Menu.manageSubscription.label')}
        onPress={() => go('ProfileSubscription')}
      />
      <MenuRow
        icon="app_support"
        label={translate('app_menu:Menu.AppSupport.label')}
        onPress={() => go('AppSupport')}
      />
    </MenuSection>
  );
}

const styles = StyleSheet.create({ label: { paddingTop: 12, paddingHorizontal: 16 } });
