import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { SheetScroll } from '@/components/SlideModal/SheetScroll';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextLink } from '@/components/TextLink';
import { translate } from '@/core/texts/translate';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import { discountText } from '@/shop/codes/discountText';
import { useOffer } from '@/shop/codes/useOffer';
import { SheetContent } from './SheetContent';
import { SheetText } from './SheetTexts';

interface OfferProps {
  offer: CouponPackages;
  onSelect: (productKey: string) => void;
}

function Offer({ offer, onSelect }: OfferProps) {
  const shown = offer.products.filter(({ type }) => type !== 'album-pages');
  return (
    <>
      <SheetText style={styles.bold}>
        {translate('app_modals:CodeRedeemExplainerModal.titleWithDiscount', {
          discount: discountText(offer),
        })}
      </SheetText>
      {shown.length > 0 && (
        <>
          <SheetText type="body">
            {translate('app_modals:CodeRedeemExplainerModal.discountAppliesTo.label')}
          </SheetText>
          <SheetScroll style={styles.list} contentContainerStyle={styles.products}>
            {shown.map(({ key }, place) => (
              <View key={key} style={styles.product}>
                <TextLink role="link" onPress={() => onSelect(key)}>
                  {translate(`products:${key}.title`)}
                </TextLink>
                {place < shown.length - 1 && <PrimaryText style={styles.title}>,</PrimaryText>}
              </View>
            ))}
          </SheetScroll>
        </>
      )}
    </>
  );
}

interface CodeProductsExplainerModalProps {
  closeHandler: () => void;
  productSelectHandler: (productKey: string) => void;
}

/** What the code that is being redeemed is worth, and on what. */
export function CodeProductsExplainerModal({
  closeHandler,
  productSelectHandler,
}: CodeProductsExplainerModalProps) {
  const offer = useOffer();
  return (
    <SheetContent>
      {offer === undefined && <Spinner />}
      {offer && <Offer offer={offer} onSelect={productSelectHandler} />}
      <ButtonPrimary onPress={closeHandler}>
        {translate('app_modals:CodeRedeemExplainerModal.button')}
      </ButtonPrimary>
    </SheetContent>
  );
}

const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  list: { maxHeight: 286 },
  products: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8 },
  product: { flexDirection: 'row' },
  title: { lineHeight: 44 },
});
