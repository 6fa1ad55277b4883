import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { TiltedCoverPreview } from '@/photoBooks/views/TiltedCoverPreview';
import { productSelector } from '@/shop/shop/selectors';
import { LARGE_BOOK } from '@/shop/shop/skuGroups';
import { Price } from '@/shop/views/Price';
import { QuantitySelector } from '@/shop/views/QuantitySelector';

/** What copies of a finished book would cost. */
export function PhotoBookOrderScreen({ route }: ScreenProps<'photoBook-details-order'>) {
  const { photoBookId } = route.params;
  const table = useTable();
  const product = useAppSelector((state) => productSelector(state, LARGE_BOOK));
  const [quantity, setQuantity] = useState(1);
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <ScrollView contentContainerStyle={styles.content}>
        <TiltedCoverPreview photoBookId={photoBookId} scale={0.5} />
        <PrimaryText style={styles.text}>
          {translate('app_photobooks:photo_book_complete_description')}
        </PrimaryText>
        {product && (
          <>
            <Price
              type="header-3"
              price={product.price * quantity + (product.shippingCost ?? 0)}
              currency={product.currency}
            />
            <QuantitySelector label={product.title} qty={quantity} quantityChanged={setQuantity} />
          </>
        )}
      </ScrollView>
      <BottomBarContainer>
        <ButtonPrimary onPress={() => go('photoBook-details-checkout', { photoBookId })}>
          {translate('app_photobooks:photo_book_go_to_checkout_label')}
        </ButtonPrimary>
      </BottomBarContainer>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, paddingBottom: 90 },
  text: { paddingHorizontal: 32, textAlign: 'center' },
});
