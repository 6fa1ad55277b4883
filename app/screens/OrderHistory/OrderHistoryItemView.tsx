import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { formatDate } from '@/core/dates/dateTexts';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useTexts } from '@/core/texts/useTexts';
import { orderStatusText } from '@/shop/shop/orderStatusText';
import { productSelector } from '@/shop/shop/selectors';
import { PRODUCT_SKUS_TO_IGNORE } from '@/shop/shop/skuGroups';
import type { CheckoutOrder, CheckoutOrderProduct } from '@/shop/shop/types';
import { BoughtProduct } from '@/shop/views/BoughtProduct';
import { Price } from '@/shop/views/Price';

interface OrderHistoryItemViewProps {
  orderItem: CheckoutOrder;
  onOrderItemSelection: (orderId: number) => void;
}

/** An order in the list. A press on its products opens it. */
export const OrderHistoryItemView = memo(({ orderItem, onOrderItemSelection }: OrderHistoryItemViewProps) => {
  useTexts();
  const styles = useThemedStyles(createStyles);
  const { id, createdAt, products } = orderItem;
  return (
    <View style={styles.order}>
      <View style={styles.head}>
        <PrimaryText type="label" style={styles.date}>
          {formatDate(createdAt)}
        </PrimaryText>
        <PrimaryText type="label">{translate('shop:order.number', { id })}</PrimaryText>
      </View>
      <PressableHaptic onPress={() => onOrderItemSelection(id)} style={styles.card}>
        {products
          .filter(({ sku }) => !PRODUCT_SKUS_TO_IGNORE.includes(sku))
          .map((line) => (
            <Line key={line.sku} order={orderItem} line={line} />
          ))}
      </PressableHaptic>
    </View>
  );
});

function Line({ order, line }: { order: CheckoutOrder; line: CheckoutOrderProduct }) {
  const styles = useThemedStyles(createStyles);
  const product = useAppSelector((state) => productSelector(state, line.sku));
  const subtitle = product ? product.textShort : line.description;
  return (
    <BoughtProduct order={order} line={line} product={product} subtitle={subtitle}>
      <PrimaryText type="body-bold" style={styles.status}>
        {orderStatusText(order)}
      </PrimaryText>
      <Price price={product ? line.total : order.totalToCharge} currency={order.currency} />
      <VectorIcon icon="chevron_right" color={styles.chevron.color} />
    </BoughtProduct>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    order: { gap: 8, marginBottom: 20 },
    head: { flexDirection: 'row', justifyContent: 'space-between' },
    date: { textTransform: 'uppercase' },
    card: { gap: 16, padding: 12, borderRadius: 12, backgroundColor: table['background-photoset'] },
    status: { flex: 1, color: table['dark-green-alt'] },
    chevron: { color: table['text-basic-color'] },
  });
