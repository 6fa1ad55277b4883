import { StyleSheet, View } from 'react-native';
import { CheckmarkIcon } from '@/components/Icons/CheckmarkIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { getProductSpecForFormat } from '@/media/printFormats/dimensions';
import type { FormattedProduct } from '@/shop/shop/types';
import { printsOfSet } from './printsOfSet';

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
      <View style={styles.prints}>
        {printsOfSet(product).map(([format, count]) => (
          <Prints key={format} format={format} count={count} />
        ))}
      </View>
    </PressableHaptic>
  );
}

function Prints({ format, count }: { format: string; count: number }) {
  const kind = count > 1 ? 'plural' : 'single';
  return (
    <View style={styles.tile}>
      <View style={styles.drawing}>
        <PrintShape format={format} />
      </View>
      <PrimaryText type="label" style={[styles.centred, styles.narrow]}>
        {translate(`photo_sets:${format}.${kind}.text`, { count })}
      </PrimaryText>
      <PrimaryText type="detail-text" style={styles.centred}>
        {translate(`photo_sets:${format}.note`)}
      </PrimaryText>
    </View>
  );
}

/** Points for each millimetre of paper. */
const SCALE = 0.3;

/** A print beside the others in its size, lying. */
function PrintShape({ format }: { format: string }) {
  const table = useTable();
  const { width = 0, height = 0 } = getProductSpecForFormat(format) ?? {};
  const photos = format === 'strip' ? [1, 2, 3] : [1];
  return (
    <View style={styles.paper}>
      {photos.map((place) => (
        <View
          key={place}
          style={[
            styles.photo,
            { width: height * SCALE, height: width * SCALE, backgroundColor: table['colors-mint'] },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 12 },
  top: { flexDirection: 'row', gap: 12 },
  mark: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  tick: { width: 16, height: 16 },
  words: { flex: 1, gap: 4 },
  prints: { flexDirection: 'row' },
  tile: { width: '25%', alignItems: 'center', gap: 2 },
  drawing: { height: 56, justifyContent: 'center', marginBottom: 4 },
  paper: { flexDirection: 'row', boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)' },
  photo: { borderWidth: 2, borderColor: 'white' },
  centred: { textAlign: 'center' },
  narrow: { letterSpacing: 0 },
});
