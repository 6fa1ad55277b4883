/*
 * Lays out one line of a past order, with the picture on the left and the texts on the right. The
 * whole order comes along because the count needs its metadata and the title is made from it too.
 * The caller fills the bottom row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { boughtTitle } from '../shop/boughtProduct';
import { copiesOf } from '../shop/copiesOf';
import type { CheckoutOrder, CheckoutOrderProduct, FormattedProduct } from '../shop/types';
import { ProductPicture } from './ProductPicture';

interface BoughtProductProps {
  order: CheckoutOrder;
  line: CheckoutOrderProduct;
  /** As the catalogue has it now. */
  product?: FormattedProduct;
  subtitle?: string;
  /** Below the texts. */
  children: ReactNode;
}

/** A line of a past order. */
export function BoughtProduct({ order, line, product, subtitle, children }: BoughtProductProps) {
  // The number before the title adds the further copies to the units: 1 unit and 2 copies read
  // "3x".
  return (
    <View style={styles.line}>
      <ProductPicture product={product} size={90} />
      <View style={styles.facts}>
        <PrimaryText type="body-bold" numberOfLines={2}>
          {`${line.units + copiesOf(line, order.metadata)}x ${boughtTitle(order, line, product)}`}
        </PrimaryText>
        {subtitle && (
          <PrimaryText type="label" numberOfLines={2} style={styles.subtitle}>
            {subtitle}
          </PrimaryText>
        )}
        <View style={styles.bottom}>{children}</View>
      </View>
    </View>
  );
}

/**
 * The automatic top margin pushes the bottom row down to the lower edge when the picture is taller
 * than the texts.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  facts: { flex: 1, gap: 4 },
  subtitle: { letterSpacing: 0 },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    marginTop: 'auto',
  },
});
