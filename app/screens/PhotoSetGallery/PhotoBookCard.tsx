import { StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { useAppSelector } from '@/core/store/hooks';
import { cardTexts } from '@/shop/shop/cardTexts';
import { productText } from '@/shop/shop/productText';
import { upgradeCostSelector } from '@/shop/shop/upgradeCost';
import type { ProductCardProps } from './PhotoSetCard';

/** A photo book, with what it costs above the photo set. */
export function PhotoBookCard({ product, isSelected, onPress }: ProductCardProps) {
  const table = useTable();
  const { imageSrc: [picture] = [] } = product;
  const title = productText(product, 'title');
  const cost = useAppSelector((state) => upgradeCostSelector(state, product));
  const upgradePrice = `+ ${formatPrice2(cost, product.currency)}`;
  return (
    <PressableHaptic
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={`${title}, ${upgradePrice}`}
      onPress={onPress}
      style={[styles.card, { backgroundColor: table['background-basic-color-3'] }]}
    >
      <View style={styles.top}>
        <View style={styles.words}>
          <PrimaryText type="title" fill={isSelected ? table['colors-green'] : undefined}>
            {title}
          </PrimaryText>
          <PrimaryText>{cardTexts(product, false).subtitle}</PrimaryText>
        </View>
        <PrimaryText type="header-3">{upgradePrice}</PrimaryText>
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
