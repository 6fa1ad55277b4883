import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { getProductSpecForFormat } from '@/media/printFormats/dimensions';
import { printsOfSet } from '../shop/printsOfSet';
import type { FormattedProduct } from '../shop/types';

/** The prints that a photo set brings, beside each other. */
export const SetPrints = ({ product }: { product: FormattedProduct }) => (
  <View style={styles.prints}>
    {printsOfSet(product).map(([format, count]) => (
      <Print key={format} format={format} count={count} />
    ))}
  </View>
);

function Print({ format, count }: { format: string; count: number }) {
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
  prints: { flexDirection: 'row' },
  tile: { width: '25%', alignItems: 'center', gap: 2 },
  drawing: { height: 56, justifyContent: 'center', marginBottom: 4 },
  paper: { flexDirection: 'row', boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)' },
  photo: { borderWidth: 2, borderColor: 'white' },
  centred: { textAlign: 'center' },
  narrow: { letterSpacing: 0 },
});
