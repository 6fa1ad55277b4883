import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { store } from '@/core/store';
import { go } from '@/navigation/go';
import { preload } from '@/navigation/LazyScreen';
import { MissingContent } from '@/navigation/MissingContent';
import { orderStatus } from '@/navigation/routes/orderScreens';
import type { ScreenProps } from '@/navigation/routes/params';
import { orderHistoryItemSelector } from '@/shop/shop/selectors';
import type { CheckoutOrder } from '@/shop/shop/types';
import { useOrderHistory } from '@/shop/shop/useOrderHistory';
import { OrderHistoryEmptyView } from './OrderHistoryEmptyView';
import { OrderHistoryItemView } from './OrderHistoryItemView';

const openOrder = (orderId: number) => go('OrderStatus', { orderId, title: String(orderId) });

const keyOf = ({ id }: CheckoutOrder) => String(id);
const renderOrder = ({ item }: { item: CheckoutOrder }) => (
  <OrderHistoryItemView orderItem={item} onOrderItemSelection={openOrder} />
);

function toShop(): void {
  trackEvent('add_products', { screen: 'order_history' });
  go('Home');
}

/** Everything that the member has bought in the shop, the newest order first. */
export function OrderHistory({ route }: ScreenProps<'OrderHistory'>) {
  const backgroundColor = useTable()['expanded-background-color-1'];
  const { orders, phase, load } = useOrderHistory();
  useEffect(() => {
    preload(orderStatus).catch(() => {});
  }, []);
  const { params } = route;
  // Each link brings params of its own, also to a list that is open already.
  useEffect(() => {
    const order = orderHistoryItemSelector(store.getState(), Number.parseInt(params?.orderId ?? '', 10));
    if (order) openOrder(order.id);
  }, [params]);

  if (orders.length === 0) {
    if (phase !== 'loaded') return <MissingContent isLoading={phase === 'loading'} onRetry={load} />;
    return <OrderHistoryEmptyView buttonHandler={toShop} />;
  }
  return (
    <OfflineBannerContainer style={{ backgroundColor }}>
      <FlatList
        data={orders}
        keyExtractor={keyOf}
        renderItem={renderOrder}
        initialNumToRender={6}
        maxToRenderPerBatch={6}
        windowSize={7}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20, paddingBottom: 24 },
});
