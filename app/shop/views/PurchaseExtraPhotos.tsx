import { StyleSheet, View } from 'react-native';
import { EditToolIcon } from '@/components/Icons/EditToolIcon';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { SecondaryText } from '@/components/Text/SecondaryText';
import { getColor } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { tellNotAdded } from '../checkout/addedDialogs';
import { useCheckoutContext } from '../checkout/CheckoutContext';
import { productSelector } from '../shop/selectors';
import { ORIGINALS_SET } from '../shop/skuGroups';

/** Floats over a page, and puts another photo set into the cart. */
export function PurchaseExtraPhotos({ onPress }: { onPress: () => void }) {
  const table = useTable();
  const { addProductToOrder } = useCheckoutContext();
  const product = useAppSelector((state) => productSelector(state, ORIGINALS_SET));
  const [isAdding, run] = useSingleRun();
  if (!product) return null;
  const add = async () => {
    try {
      await addProductToOrder({ product, units: 1 });
      onPress();
    } catch (error) {
      tellNotAdded(product, error);
    }
  };
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isAdding}
      disabled={isAdding}
      onPress={() => run(add)}
      style={[styles.pill, { backgroundColor: table['background-1'], borderColor: table['border-color'] }]}
    >
      <View style={[styles.disc, { backgroundColor: getColor('TINT_GREEN') }]}>
        <EditToolIcon style={styles.plus} />
      </View>
      <SecondaryText type="button" style={{ color: table['themed-text'] }}>
        {translate('app_components:PurchaseExtraPhotos.label')}
      </SecondaryText>
      <View style={styles.disc}>{isAdding && <Spinner size="small" />}</View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    padding: 6,
    // In the dark it has no other edge.
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 30,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)',
  },
  disc: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  plus: { width: 15, height: 15 },
});
