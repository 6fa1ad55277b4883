import { Image, ScrollView, StyleSheet, View } from 'react-native';
import band from '@/assets/images/gift_band.png';
import photoBookBand from '@/assets/images/gift_band_photo_book.png';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import type { Purpose } from '@/shop/codes/purpose';
import type { DiscountType } from '@/shop/codes/types';
import { RedemptionProgress } from '@/subscriptions/views/RedemptionProgress';
import { GiftCardView } from './GiftCardView';

const looks = {
  photoBook: {
    picture: photoBookBand,
    productType: 'photobook',
    title: 'RedeemCodeDiscountResult_2.PhotoBook.title',
    body: 'RedeemCodeDiscountResult_2.PhotoBook.body',
  },
  plan: {
    picture: band,
    productType: 'subscription',
    title: 'RedeemCodeDiscountResult_2.Subscription.title',
    body: 'RedeemCodeDiscountResult_2.Subscription.body',
  },
  shop: {
    picture: band,
    productType: undefined,
    title: 'RedeemCodeDiscountResult.Discount.title',
    body: 'RedeemCodeDiscountResult.Discount.body.2',
  },
} as const;

interface DiscountResultViewProps {
  discount: number;
  discountType: DiscountType;
  purpose: Purpose;
  isBusy: boolean;
  onContinue: () => void;
}

export function DiscountResultView({
  discount,
  discountType,
  purpose,
  isBusy,
  onContinue,
}: DiscountResultViewProps) {
  const { picture, productType, title, body } = looks[purpose];
  const text = (name: string) => translate(`app_GiftRedemption:${name}`);
  return (
    <OfflineBannerContainer style={{ backgroundColor: useTable()['background-primary'] }}>
      <RedemptionProgress progress={0.4} />
      <ScrollView contentContainerStyle={styles.content}>
        <ScriptText role="heading">{text('RedemptionSuccessResult2.title')}</ScriptText>
        <View style={styles.band}>
          <Image aria-hidden source={picture} resizeMode="cover" style={styles.picture} />
          <GiftCardView value={discount} discountType={discountType} productType={productType} />
        </View>
        <View style={styles.words}>
          <PrimaryText type="header-3" role="heading" style={styles.centred}>
            {text(title)}
          </PrimaryText>
          <PrimaryText style={styles.centred}>{text(body)}</PrimaryText>
        </View>
      </ScrollView>
      <BottomBarContainer style={styles.bar}>
        <ButtonPrimary isLoading={isBusy} onPress={onContinue}>
          {text('RedemptionSuccessResult.continue.button')}
        </ButtonPrimary>
      </BottomBarContainer>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 532, alignSelf: 'center', gap: 24, paddingVertical: 24 },
  centred: { textAlign: 'center' },
  band: { width: '100%', aspectRatio: 1.6, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  words: { gap: 8, paddingHorizontal: 32 },
  bar: { position: 'relative', marginTop: 0 },
});
