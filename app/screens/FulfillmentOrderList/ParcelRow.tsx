import { StyleSheet, View } from 'react-native';
import { addressSelector } from '@/account/addresses/slice';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { productSelector } from '@/shop/shop/selectors';
import { GIFT_SET } from '@/shop/shop/skuGroups';
import type { FulfillmentOrder } from '@/shop/shop/types';
import { ProductPicture } from '@/shop/views/ProductPicture';

interface ParcelRowProps {
  parcel: FulfillmentOrder;
  /** Others hold the same: whom it went to tells it from them. */
  isOneOfSeveral: boolean;
  onPress: () => void;
}

export function ParcelRow({ parcel, isOneOfSeveral, onPress }: ParcelRowProps) {
  const { packageId, units, address } = parcel;
  const table = useTable();
  const product = useAppSelector((state) => productSelector(state, packageId));
  const recipient = useAppSelector(addressSelector(address?.addressId))?.fullname;
  const title = packageId === GIFT_SET ? translate(`products:${GIFT_SET}.title`) : (product?.title ?? '');
  const detail = isOneOfSeveral && recipient ? recipient : product?.textShort;
  return (
    <PressableHaptic
      onPress={onPress}
      style={[styles.row, { backgroundColor: table['card-detail-background-basic-color-1'] }]}
    >
      <ProductPicture product={product} size={90} />
      <View style={styles.words}>
        <PrimaryText type="body-bold">{`${units}x ${title}`}</PrimaryText>
        {detail && <PrimaryText type="label">{detail}</PrimaryText>}
      </View>
      <VectorIcon icon="chevron_right" color={table['text-basic-color']} />
    </PressableHaptic>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 12, padding: 16 },
  words: { flex: 1, gap: 8 },
});
