import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { failureToast } from '@/components/toasts/failures';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { Loading } from '@/navigation/LazyScreen';
import { LoadFailure } from '@/navigation/LoadFailure';
import type { ScreenProps } from '@/navigation/routes/params';
import { sizesFor } from '@/photoBooks/model/bookSizes';
import { getCurrentPagesForPhotoBook } from '@/photoBooks/model/pages';
import { selectPhotoBookById } from '@/photoBooks/photoBooks/selectors';
import { TiltedCoverPreview } from '@/photoBooks/views/TiltedCoverPreview';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { isFilled } from '@/shop/checkout/lineItems';
import { productsSelector } from '@/shop/shop/selectors';
import type { FormattedProduct } from '@/shop/shop/types';
import { PhotoBookProductLine } from './PhotoBookProductLine';

/** In which sizes the book is ordered, and how many of each. */
export function PhotoBookCheckoutScreen({ route }: ScreenProps<'photoBook-details-checkout'>) {
  const { photoBookId } = route.params;
  const { pendingOrder: order, cartPhase, checkoutLoading, ...cart } = useCheckoutContext();
  const table = useTable();
  const photoBook = useAppSelector((state) => selectPhotoBookById(state, photoBookId));
  const products = useAppSelector(productsSelector);
  const sizes = useMemo(() => (photoBook ? sizesFor(photoBook, products) : []), [photoBook, products]);
  const [showsParts, setShowsParts] = useState(false);
  if (cartPhase === 'failed') return <LoadFailure onRetry={cart.getPendingOrder} />;
  if (cartPhase === 'unknown' || !photoBook) return <Loading />;

  const setUnits = async (product: FormattedProduct, units: number) => {
    const keys = sizes.map(({ key }) => key);
    await cart.orderPhotoBook({ photoBookId, product, units, sizes: keys }).catch(failureToast);
  };
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <ScrollView contentContainerStyle={styles.content}>
        <Pressable accessible={false} onLongPress={() => setShowsParts(!showsParts)}>
          <TiltedCoverPreview photoBookId={photoBookId} />
        </Pressable>
        {showsParts && (
          <PrimaryText type="label" style={styles.parts}>
            {`Order Id: ${order?.id}, ${getCurrentPagesForPhotoBook(photoBook)} pages`}
          </PrimaryText>
        )}
        <View style={styles.lines}>
          {sizes.map((product) => (
            <PhotoBookProductLine
              key={product.key}
              photoBook={photoBook}
              product={product}
              units={order?.products.find(({ sku }) => sku === product.key)?.units ?? 0}
              setUnits={(units) => setUnits(product, units)}
              showsParts={showsParts}
            />
          ))}
        </View>
      </ScrollView>
      <ButtonPrimary
        inactive={!order || !isFilled(order)}
        isLoading={checkoutLoading}
        onPress={() => go('Checkout', { title: translate('app_screens:Checkout_title') })}
        style={styles.button}
      >
        {translate('app_completeorder:Continue.button')}
      </ButtonPrimary>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  parts: { marginTop: 12, textAlign: 'center' },
  lines: { width: '100%', maxWidth: 332, alignSelf: 'center', gap: 28, padding: 16, paddingTop: 24 },
  button: { marginVertical: 12 },
});
