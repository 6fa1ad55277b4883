import { StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { translate } from '@/core/texts/translate';
import type { FormattedProduct } from '@/shop/shop/types';
import { upgradeCost } from '@/shop/shop/upgradeCost';
import type { ProductCardProps } from './PhotoSetCard';

const upgradePrice = (product: FormattedProduct) =>
  `+ ${formatPrice2(upgradeCost(product), product.currency)}`;

/** A photo book, with what it costs above the photo set. */
export function PhotoBookCard({ product, isSelected, onPress }: ProductCardProps) {
  const table = useTable();
  const { key: sku, imageSrc: [picture] = [] } = product;
  const title = translate(`products:${sku}.title`);
  return (
    <PressableHaptic
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={`${title}, ${upgradePrice(product)}`}
      onPress={onPress}
      style={[styles.card, { backgroundColor: table['background-basic-color-3'] }]}
    >
      <View style={styles.top}>
        <View style={styles.words}>
          <PrimaryText type="title" fill={isSelected ? table['colors-green'] : undefined}>
            {title}
          </PrimaryText>
          <PrimaryText>{translate(`shop:ShopPage.${sku}.subtitle`)}</PrimaryText>
        </View>
        <PrimaryText type="header-3">{upgradePrice(product)}</PrimaryText>
      </View>
      {picture && <CompatImage source={{ uri: picture }} resizeMode="cover" style={styles.picture} />}
    </PressableHaptic>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 12 },
  top: { flexDirection: 'row', gap: 12, padding: 16 },
  words: { flex: 1, gap: 4 },
  picture: { width: '100%', height: 150 },
});
