import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useAppSelector } from '@/core/store/hooks';
import { bookPrice, getExtraPages } from '@/photoBooks/model/bookSizes';
import { getCurrentPagesForPhotoBook } from '@/photoBooks/model/pages';
import type { PhotoBook } from '@/photoBooks/photoBooks/types';
import { productsSelector } from '@/shop/shop/selectors';
import type { FormattedProduct } from '@/shop/shop/types';
import { Price } from '@/shop/views/Price';
import { QuantitySelector } from '@/shop/views/QuantitySelector';
import { useUnits } from '@/shop/views/useUnits';

interface PhotoBookProductLineProps {
  photoBook: PhotoBook;
  product: FormattedProduct;
  /** In the cart. */
  units: number;
  /** Resolves when the cart has been written, or the member knows why not. */
  setUnits: (units: number) => Promise<void>;
  /** For those who look for a fault in a price. */
  showsParts: boolean;
}

/** A size of the book, at the price of all its pages. */
export function PhotoBookProductLine({
  photoBook,
  product,
  units,
  setUnits,
  showsParts,
}: PhotoBookProductLineProps) {
  const { key, title, textShort, price, currency } = product;
  const total = useAppSelector((state) => bookPrice(photoBook, product, productsSelector(state)));
  const [qty, changeQty] = useUnits(units, setUnits);
  return (
    <View style={styles.line}>
      <View style={styles.row}>
        <PrimaryText type="body-bold" style={styles.title}>
          {title}
        </PrimaryText>
        <Price type="body-bold" price={total} currency={currency} />
      </View>
      {showsParts && (
        <Price
          type="label"
          price={price}
          currency={currency}
          suffix={` + ${getExtraPages(key, getCurrentPagesForPhotoBook(photoBook))} extra pages`}
        />
      )}
      {textShort && <PrimaryText>{textShort}</PrimaryText>}
      <QuantitySelector label={title} qty={qty} quantityChanged={changeQty} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { gap: 8 },
  row: { flexDirection: 'row', gap: 12 },
  title: { flex: 1 },
});
