import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import type { ScreenProps } from '@/navigation/routes/params';
import { useOffer } from '@/shop/codes/useOffer';
import { productsByTypeSelector } from '@/shop/shop/selectors';
import type { FormattedProduct } from '@/shop/shop/types';
import { MissingProduct } from '@/shop/views/MissingProduct';
import { CARD_GAP, cardHeight, ProductCard, useCardWidth } from '@/shop/views/ProductCard';

const keyOf = ({ key }: FormattedProduct) => key;

/** Everything of one category. */
export function ProductList({ route: { params } }: ScreenProps<'ProductList'>) {
  const products = useAppSelector((state) => productsByTypeSelector(state, params?.categoryId ?? ''));
  const offer = useOffer();
  const width = useCardWidth();
  const length = cardHeight(width, useWindowDimensions().fontScale);
  const backgroundColor = useTable()['background-primary'];
  if (products.length === 0) return <MissingProduct />;
  return (
    <OfflineBannerContainer style={{ backgroundColor }}>
      <FlatList
        data={products}
        keyExtractor={keyOf}
        numColumns={2}
        renderItem={({ item }) => <ProductCard product={item} offer={offer} width={width} />}
        getItemLayout={(_, index) => ({ index, length, offset: index * length })}
        columnWrapperStyle={[styles.row, { height: length, width: 2 * width + CARD_GAP }]}
        showsVerticalScrollIndicator={false}
      />
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({ row: { gap: CARD_GAP, alignSelf: 'center' } });
