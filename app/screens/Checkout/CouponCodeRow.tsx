import { StyleSheet, View } from 'react-native';
import { TrashIcon } from '@/components/Icons/TrashIcon';
import { Pressable } from '@/components/Pressable';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import type { CheckoutOrder } from '@/shop/shop/types';
import { Price } from '@/shop/views/Price';
import { isPrepaidCode } from './isPrepaidCode';

interface CouponCodeRowProps {
  order: CheckoutOrder;
  displayCouponField: () => void;
  clearCouponCodeHandler: () => void;
}

/** The code of a cart and what it is worth, or the way to enter one. */
export function CouponCodeRow({ order, displayCouponField, clearCouponCodeHandler }: CouponCodeRowProps) {
  const table = useTable();
  const { discountCode, totalDiscount, totalVoucher, currency } = order;
  if (!discountCode) {
    return (
      <PressableHaptic onPress={displayCouponField} style={styles.entry}>
        <PrimaryText fill={table['text-secondary']} style={styles.underlined}>
          {translate('shop:Checkout.HaveCouponButton.label')}
        </PrimaryText>
      </PressableHaptic>
    );
  }
  const isPrepaid = isPrepaidCode(discountCode);
  const label = isPrepaid ? 'prepaidFotellaMonth' : 'ListItem';
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <PrimaryText>{translate(`shop:Checkout.CouponCodeApplied.${label}.label`)}</PrimaryText>
        {!isPrepaid && (
          <PrimaryText type="label" fill={table['text-error']}>
            {discountCode}
          </PrimaryText>
        )}
      </View>
      <Price prefix="-" price={totalDiscount + totalVoucher} currency={currency} />
      {!isPrepaid && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('shop:Checkout.remove.label', { product: discountCode })}
          onPress={clearCouponCodeHandler}
          style={styles.bin}
        >
          <TrashIcon width={15} height={15} stroke={table['checkout-trash-icon-fill']} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { minHeight: 44, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  texts: { flex: 1 },
  bin: { width: 44, height: 44, marginRight: -14, alignItems: 'center', justifyContent: 'center' },
});
