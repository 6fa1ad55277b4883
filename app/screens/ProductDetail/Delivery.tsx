import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { translate } from '@/core/texts/translate';
import { ALBUMS, POCKETBOOK_PLAN } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import { Section } from './Section';

const destinations = ['netherlands', 'belgium', 'france', 'other'];

/** What is sent together takes equally long. */
function groupOf({ key, type }: FormattedProduct): string {
  if (key === POCKETBOOK_PLAN) return key;
  return ALBUMS.includes(key) ? 'printworks' : type;
}

export function Delivery({ product }: { product: FormattedProduct }) {
  const table = useTable();
  const group = groupOf(product);
  return (
    <Section title={translate(`app_screens:ProductDetail.Delivery.${group}.title`)}>
      <PrimaryText>
        {translate(`app_screens:ProductDetail.Delivery.${group}.description`, {
          price: formatPrice2(product.shippingCost ?? 0, product.currency),
        })}
      </PrimaryText>
      <View>
        {destinations.map((destination) => (
          <View key={destination} style={[styles.row, { borderColor: table['colors-border-1'] }]}>
            <PrimaryText type="body-bold">{translate(`shop:Delivery.${destination}.label`)}</PrimaryText>
            <PrimaryText type="body-bold">
              {translate(`shop:Delivery.${group}.${destination}.shipping`)}
            </PrimaryText>
          </View>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
