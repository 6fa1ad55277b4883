import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { trackDetail } from '@/shop/checkout/events';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import { discountedPrice } from '@/shop/codes/discountedPrice';
import { useOffer } from '@/shop/codes/useOffer';
import { productText } from '@/shop/shop/productText';
import type { FormattedProduct } from '@/shop/shop/types';
import { CodeBanner } from '@/shop/views/CodeBanner';
import { Price } from '@/shop/views/Price';
import { SetPrints } from '@/shop/views/SetPrints';
import { Delivery } from './Delivery';
import { MediaCarousel } from './MediaCarousel';
import { isMadeInBrowser } from './nextStep';
import { Reviews } from './Reviews';
import { Section } from './Section';
import { Specifications } from './Specifications';
import { useNextStep } from './useNextStep';
import { Variants } from './Variants';

interface ProductPageProps {
  product: FormattedProduct;
  /** It is in the cart already: the member came to have a look. */
  isOnlyShown: boolean;
  /** Another variant. */
  onChoose: (sku: string) => void;
}

export function ProductPage({ product, isOnlyShown, onChoose }: ProductPageProps) {
  const styles = useThemedStyles(createStyles);
  const offer = useOffer();
  useOpening(product);
  const choose = (sku: string) => {
    trackEvent('product_option_switch', { product: sku, previous_product: product.key });
    onChoose(sku);
  };
  const title = productText(product, 'title');
  return (
    <OfflineBannerContainer style={styles.screen}>
      <CodeBanner showForSku={product.key} />
      <ScrollView contentContainerStyle={styles.page}>
        <MediaCarousel product={product} title={title} />
        <View style={styles.column}>
          <PrimaryText type="bold-title" accessibilityRole="header">
            {title}
          </PrimaryText>
          <PriceLine product={product} offer={offer} />
          <Variants product={product} offer={offer} onChange={choose} />
          <PrimaryText style={styles.description}>{productText(product, 'description')}</PrimaryText>
          {product.metadata?.templates && (
            <Section title={translate('shop:ProductDetailPage.format.title')}>
              <PrimaryText>{translate('app_screens:ProductDetail.format.description')}</PrimaryText>
              <SetPrints product={product} />
            </Section>
          )}
          <Specifications product={product} />
          <Delivery product={product} />
        </View>
        <Reviews product={product} />
      </ScrollView>
      <BottomBarContainer style={styles.bar}>
        <MainButton product={product} isOnlyShown={isOnlyShown} />
      </BottomBarContainer>
    </OfflineBannerContainer>
  );
}

/** Once, whichever variants are looked at then. */
function useOpening(product: FormattedProduct): void {
  const { trackViewItem } = useCheckoutContext();
  const open = useEffectEvent(() => {
    triggerHapticFeedback();
    trackViewItem(product);
    trackDetail(product);
  });
  useEffect(() => open(), []);
}

interface PriceLineProps {
  product: FormattedProduct;
  offer?: CouponPackages | null;
}

function PriceLine({ product, offer }: PriceLineProps) {
  const styles = useThemedStyles(createStyles);
  const { price, fullPrice } = discountedPrice(product, offer);
  const { currency, type } = product;
  return (
    <View style={styles.prices}>
      {type === 'album' && <PrimaryText>{translate('app_common:from')}</PrimaryText>}
      {fullPrice !== undefined && <Price price={fullPrice} currency={currency} style={styles.fullPrice} />}
      <Price type="header-3" price={price} currency={currency} style={styles.price} />
    </View>
  );
}

type MainButtonProps = Pick<ProductPageProps, 'product' | 'isOnlyShown'>;

function MainButton({ product, isOnlyShown }: MainButtonProps) {
  const [isBusy, press] = useNextStep(product);
  const name = buttonName(product, isOnlyShown);
  return (
    <ButtonPrimary isLoading={isBusy} onPress={name === 'close' ? goBack : press}>
      {translate(`shop:ProductDetailPage.${name}.button`)}
    </ButtonPrimary>
  );
}

function buttonName(product: FormattedProduct, isOnlyShown: boolean) {
  if (isMadeInBrowser(product) || product.type === 'wall') return 'wall.openEditor';
  if (product.type === 'album') return 'photobook.create';
  return isOnlyShown ? 'close' : 'add';
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['background-primary'] },
    // The button lies over the end of the page.
    page: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingTop: 12, paddingBottom: 100 },
    column: { marginTop: 12, paddingHorizontal: 24 },
    prices: { flexDirection: 'row', alignItems: 'baseline', gap: 8, marginTop: 4 },
    price: { color: table['colors-green'] },
    fullPrice: { color: table['text-color-price-old'], textDecorationLine: 'line-through' },
    description: { marginTop: 24 },
    // The page fades out below it.
    bar: {
      backgroundColor: table['background-primary'],
      boxShadow: `0 0 12px 8px ${table['background-primary']}`,
    },
  });
