import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TwoWayToggle } from '@/components/TwoWayToggle';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { productsByTypeSelector } from '@/shop/shop/selectors';
import { ALBUMS, MEMORY_BOX, PHOTO_CORNERS, SMALL_SET } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import { MissingProduct } from '@/shop/views/MissingProduct';
import { PhotoBookCard } from './PhotoBookCard';
import { PhotoSetCard } from './PhotoSetCard';

/** No photo books, whatever their type says. */
const NO_BOOKS = [MEMORY_BOX, PHOTO_CORNERS, ...ALBUMS];

interface PhotoSetGalleryProps {
  orderId: string;
  /** The order's present set. */
  sku: string;
  isBusy: boolean;
  onChoose: (product: FormattedProduct) => void;
  /** With the present set. */
  onContinue: () => void;
}

/** What a month's photo set can be: another set, or a photo book. */
export function PhotoSetGallery({ orderId, sku, isBusy, onChoose, onContinue }: PhotoSetGalleryProps) {
  const color = { backgroundColor: useTable()['background-tertiary'] };
  const [shown, setShown] = useState(0);
  const sets = useAppSelector((state) => productsByTypeSelector(state, 'pictures')).filter(
    ({ key }) => key !== SMALL_SET,
  );
  const books = useAppSelector((state) => productsByTypeSelector(state, 'album'))
    .filter(({ key }) => !NO_BOOKS.includes(key))
    .sort((one, other) => one.price - other.price);
  if (sets.length + books.length === 0) return <MissingProduct />;
  const Card = shown === 0 ? PhotoSetCard : PhotoBookCard;
  const toggle = (side: number) => {
    trackEvent('photo_product_switch', { product: side === 0 ? 'photo_set' : 'photo_book', orderId });
    setShown(side);
  };
  return (
    <View style={[styles.gallery, color]}>
      <TwoWayToggle
        labels={[
          translate('app_screens:PhotoSetSelection.category.photosets.label'),
          translate('app_screens:PhotoSetSelection.category.photobooks.label'),
        ]}
        value={shown}
        onChange={toggle}
      >
        {books.length > 0 && <Badge count={books.length} />}
      </TwoWayToggle>
      <ScrollView key={shown} showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {(shown === 0 ? sets : books).map((product) => (
          <Card
            key={product.key}
            product={product}
            isSelected={product.key === sku}
            onPress={() => onChoose(product)}
          />
        ))}
      </ScrollView>
      <BottomBarContainer style={color}>
        <ButtonPrimary isLoading={isBusy} onPress={onContinue}>
          {translate('app_screens:SizeSelection.changeSet.continue')}
        </ButtonPrimary>
      </BottomBarContainer>
    </View>
  );
}

function Badge({ count }: { count: number }) {
  const table = useTable();
  return (
    <View aria-hidden style={[styles.badge, { backgroundColor: table['system-red'] }]}>
      <PrimaryText type="label" fill="white" style={styles.count}>
        {count}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: { flex: 1 },
  cards: {
    width: '100%',
    maxWidth: 532,
    alignSelf: 'center',
    gap: 12,
    padding: 16,
    // The button lies over the end of the page.
    paddingBottom: 100,
  },
  badge: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 20,
    height: 20,
    justifyContent: 'center',
    borderRadius: 10,
    pointerEvents: 'none',
  },
  count: { textAlign: 'center', fontWeight: 'bold', letterSpacing: 0 },
});
