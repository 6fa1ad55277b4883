import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import type { FormattedProduct } from '@/shop/shop/types';
import { Section } from './Section';
import { SpecificationIcon } from './SpecificationIcon';
import { specificationsOf } from './specifications';

export function Specifications({ product }: { product: FormattedProduct }) {
  const table = useTable();
  const specifications = specificationsOf(product);
  if (specifications.length === 0) return null;
  return (
    <Section title={translate('shop:ProductDetailPage.specifications.title')}>
      {specifications.map(({ icon, text, frequency }) => (
        <View key={text} style={styles.row}>
          <SpecificationIcon name={icon} stroke={table['themed-text']} />
          <View style={styles.words}>
            <PrimaryText type="body-bold">
              {translate(`shop:ProductDetail.specification.${text}.title`)}
            </PrimaryText>
            <PrimaryText fill={table['text-secondary']}>
              {translate(`shop:ProductDetail.specification.${text}.description`, { frequency })}
            </PrimaryText>
          </View>
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1 },
});
