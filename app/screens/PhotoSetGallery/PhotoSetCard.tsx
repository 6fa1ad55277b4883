import { StyleSheet, View } from 'react-native';
import { CheckmarkIcon } from '@/components/Icons/CheckmarkIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import type { FormattedProduct } from '@/shop/shop/types';
import { SetPrints } from '@/shop/views/SetPrints';

export interface ProductCardProps {
  product: FormattedProduct;
  isSelected: boolean;
  onPress: () => void;
}

/** A photo set, with the prints that it brings. */
export function PhotoSetCard({ product, isSelected, onPress }: ProductCardProps) {
  const table = useTable();
  return (
    <PressableHaptic
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={product.title}
      onPress={onPress}
      style={[styles.card, { backgroundColor: table['background-basic-color-3'] }]}
    >
      <View style={styles.top}>
        <View
          style={[styles.mark, { backgroundColor: table[isSelected ? 'colors-green' : 'colors-border-1'] }]}
        >
          {isSelected && <CheckmarkIcon stroke="white" style={styles.tick} />}
        </View>
        <View style={styles.words}>
          <PrimaryText type="title" fill={isSelected ? table['colors-green'] : undefined}>
            {product.title}
          </PrimaryText>
          <PrimaryText>{product.textShort}</PrimaryText>
        </View>
      </View>
      <SetPrints product={product} />
    </PressableHaptic>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 12 },
  top: { flexDirection: 'row', gap: 12 },
  mark: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  tick: { width: 16, height: 16 },
  words: { flex: 1, gap: 4 },
});
