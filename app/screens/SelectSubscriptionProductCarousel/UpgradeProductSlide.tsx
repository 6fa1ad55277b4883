import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { CompatImage } from '@/components/CompatImage';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextLink } from '@/components/TextLink';
import { formatPrice } from '@/core/prices/priceTexts';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { cardTexts } from '@/shop/shop/cardTexts';
import { productText } from '@/shop/shop/productText';
import { POCKET_BOOK, SMALL_FRAME } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import { upgradeCostSelector } from '@/shop/shop/upgradeCost';

/** The member pays extra for these. */
const PREMIUM = [POCKET_BOOK, SMALL_FRAME];

interface UpgradeProductSlideProps {
  product: FormattedProduct;
  isBusy: boolean;
  selectHandler: () => void;
}

/** One thing that the month's photos can become. */
export function UpgradeProductSlide({ product, isBusy, selectHandler }: UpgradeProductSlideProps) {
  const { key, currency, countryCode, imageSrc } = product;
  const isPremium = PREMIUM.includes(key);
  const cost = useAppSelector((state) => upgradeCostSelector(state, product));
  const text = (path: string, values?: { price: string }) =>
    translate(`app_screens:UpsellProductSelection.${path}`, values);
  return (
    <View style={styles.slide}>
      <View style={styles.texts}>
        {isPremium && (
          <View style={styles.badge}>
            <PrimaryText type="label" fill="white" style={styles.capitals}>
              {text('premiumUpgrade.label')}
            </PrimaryText>
          </View>
        )}
        <PrimaryText type="title" accessibilityRole="header" style={styles.title}>
          {productText(product, 'title')}
        </PrimaryText>
        <PrimaryText style={styles.centred}>{cardTexts(product, false).subtitle}</PrimaryText>
        {isPremium && (
          <PrimaryText type="body-bold">
            {text('upgradeProductDetail.label', {
              price: formatPrice(cost, currency, countryCode),
            })}
          </PrimaryText>
        )}
        <TextLink onPress={() => go('ProductDetail_Modal', { productSku: key, buttonAction: 'close' })}>
          {text('learnMore.label')}
        </TextLink>
      </View>
      {imageSrc?.[0] && (
        <CompatImage source={{ uri: imageSrc[0].trim() }} resizeMode="cover" style={styles.picture} />
      )}
      <View style={styles.choose}>
        <ButtonPrimary isLoading={isBusy} onPress={selectHandler}>
          {text('chooseProduct.button')}
        </ButtonPrimary>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1, paddingTop: 90 },
  texts: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingBottom: 16 },
  badge: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4, backgroundColor: '#333' },
  capitals: { textTransform: 'uppercase' },
  title: { fontSize: 30, lineHeight: 36, textAlign: 'center' },
  centred: { textAlign: 'center' },
  picture: { flex: 1, width: '100%' },
  choose: { position: 'absolute', bottom: 40, width: '100%' },
});
