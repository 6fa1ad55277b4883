import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { productsByTypeSelector } from '@/shop/shop/selectors';
import { SMALL_SET } from '@/shop/shop/skuGroups';
import { SetPrints } from '@/shop/views/SetPrints';
import { Foldable } from './Foldable';

/** The photo sets that a member can choose from each month. */
export function PhotoSizesList() {
  const table = useTable();
  const pictures = useAppSelector((state) => productsByTypeSelector(state, 'pictures'));
  const sets = pictures
    .filter(({ key }) => key !== SMALL_SET)
    .sort((one, other) => Number(one.key) - Number(other.key));
  return (
    <Foldable title={translate('plan_selection:our_photo_sizes_title')} event="choose_subscription_sizes">
      {sets.map((set) => (
        <View key={set.key} style={styles.set}>
          <PrimaryText type="body-bold" fill={table['colors-green']}>
            {set.title}
          </PrimaryText>
          <SetPrints product={set} />
        </View>
      ))}
    </Foldable>
  );
}

const styles = StyleSheet.create({ set: { gap: 8, marginBottom: 8 } });
