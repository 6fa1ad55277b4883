/*
 * Shows the shop's categories or, when the route carries a categoryId, the products of that
 * category in two columns. Both views live under the same route: choosing a category pushes the
 * route again with parameters, so going back returns to the categories. The grid works with
 * computed sizes, and the card width, row height and list layout have to agree.
 */
import { StackActions } from '@react-navigation/native';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { useOffer } from '@/shop/codes/useOffer';
import { productsByTypeSelector } from '@/shop/shop/selectors';
import type { FormattedProduct, ProductCategory } from '@/shop/shop/types';
import { MissingProduct } from '@/shop/views/MissingProduct';
import { CARD_GAP, cardHeight, ProductCard, useCardWidth } from '@/shop/views/ProductCard';
import { ProductCategories } from '@/shop/views/ProductCategories';

const keyOf = ({ key }: FormattedProduct) => key;

/** The categories of the shop, or everything of one. */
export function ProductList({ route: { params }, navigation }: ScreenProps<'ProductList'>) {
  // The category is a component of its own, so its hooks are not called conditionally here.
  if (params?.categoryId) return <Category id={params.categoryId} />;
  const open = ({ id, title }: ProductCategory) => {
    // The raw title goes along as well as its translation, which is looked up under the same word.
    const category = { categoryId: id, categoryTitle: title, title: translate(`shop:${title}`) };
    // Over the categories, which have the same route.
    navigation.dispatch(StackActions.push('ProductList', category));
  };
  return <ProductCategories onChoose={open} />;
}

function Category({ id }: { id: string }) {
  const products = useAppSelector((state) => productsByTypeSelector(state, id));
  const offer = useOffer();
  const width = useCardWidth();
  // The height follows the font scale of the device. It serves both as the fixed height of a row
  // and as the length in getItemLayout; if the two differed, the list would scroll to wrong
  // offsets. With two columns FlatList counts rows, so the offset is index × length without
  // halving.
  const length = cardHeight(width, useWindowDimensions().fontScale);
  const backgroundColor = useTable()['background-primary'];
  // Stands below the hooks, which must run in the same order on each render.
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

/**
 * The row has a set width of two cards and a gap, so centring moves the row as a whole and a
 * single card in the last row stays in the left column.
 */
const styles = StyleSheet.create({ row: { gap: CARD_GAP, alignSelf: 'center' } });
