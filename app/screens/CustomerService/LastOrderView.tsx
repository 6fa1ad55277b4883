import { StyleSheet, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { menuListItemChevron } from '@/components/theme/layoutStyles';
import { formatDate } from '@/core/dates/dateTexts';
import { useAppSelector } from '@/core/store/hooks';
import { boughtTitle } from '@/shop/shop/boughtProduct';
import { productsSelector } from '@/shop/shop/selectors';
import { PRODUCT_SKUS_TO_IGNORE } from '@/shop/shop/skuGroups';
import type { CheckoutOrder } from '@/shop/shop/types';
import { Price } from '@/shop/views/Price';
import { ProductPicture } from '@/shop/views/ProductPicture';

interface LastOrderViewProps {
  latestOrder: CheckoutOrder;
  onPressHandler: (orderId: number) => void;
}

/** An order in one row. */
export function LastOrderView({ latestOrder, onPressHandler }: LastOrderViewProps) {
  const catalogue = useAppSelector(productsSelector);
  const { id, products, updatedAt, totalToCharge, currency } = latestOrder;
  const titles = products
    .filter(({ sku }) => !PRODUCT_SKUS_TO_IGNORE.includes(sku))
    .map((line) => boughtTitle(latestOrder, line, catalogue[line.sku]));
  return (
    <PressableHaptic onPress={() => onPressHandler(id)} style={styles.order}>
      <ProductPicture product={catalogue[products[0]?.sku ?? '']} size={80} />
      <View style={styles.facts}>
        <PrimaryText type="body-bold" numberOfLines={3}>
          {titles.join(', ')}
        </PrimaryText>
        <View style={styles.row}>
          <PrimaryText type="label">{formatDate(updatedAt)}</PrimaryText>
          <Price type="label" price={totalToCharge} currency={currency} />
        </View>
      </View>
      <BitmapIcon icon="chevron_right" iconStyle={menuListItemChevron} />
    </PressableHaptic>
  );
}

const styles = StyleSheet.create({
  order: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  facts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
});
