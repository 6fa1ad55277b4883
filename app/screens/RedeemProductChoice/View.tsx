import { Image, ScrollView, StyleSheet } from 'react-native';
import header from '@/assets/images/redeem_header.png';
import { CompatImage } from '@/components/CompatImage';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { useTable } from '@/components/theme/ThemeProvider';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { translate } from '@/core/texts/translate';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import { givenPlan } from '@/shop/codes/plans';
import type { PaymentResult } from '@/shop/payments/types';
import { RedemptionProgress } from '@/subscriptions/views/RedemptionProgress';
import { PayArea } from './PayArea';
import { PlanList } from './PlanList';
import type { PlanInCart } from './usePlanInCart';

const text = (name: string, values?: object) => translate(`app_GiftRedemption:${name}`, { ...values });

/** For whom a code is worth something on every plan, and has chosen none of them yet. */
function Question({ offer: { discount, discountType } }: { offer: CouponPackages }) {
  const isPercent = discountType === 'percent';
  const amount = isPercent ? discount : formatPrice2(discount);
  return (
    <>
      <ScriptText role="heading">{text('RedeemProductChoice.title')}</ScriptText>
      <PrimaryText style={styles.centred}>
        {text(`RedeemProductChoice.${isPercent ? 'percent' : 'value'}.description`, { amount })}
      </PrimaryText>
    </>
  );
}

interface ProductChoiceViewProps {
  offer: CouponPackages;
  /** The keys of products, in the order in which they are offered. */
  ordering: string[];
  choice: PlanInCart;
  afterPayment: (result: PaymentResult) => void;
}

export function ProductChoiceView({ offer, ordering, choice, afterPayment }: ProductChoiceViewProps) {
  const { plan } = choice;
  const uri = plan?.imageSrc?.[0];
  return (
    <OfflineBannerContainer style={{ backgroundColor: useTable()['background-primary'] }}>
      <RedemptionProgress progress={0.8} />
      <ScrollView contentContainerStyle={styles.content}>
        <PrimaryText type="header-3" role="heading" style={styles.centred}>
          {text('RedeemProductChoice2.title')}
        </PrimaryText>
        {uri ? (
          <CompatImage source={{ uri }} resizeMode="cover" style={styles.picture} />
        ) : (
          <Image aria-hidden source={header} resizeMode="contain" style={styles.picture} />
        )}
        {!givenPlan(offer) && <Question offer={offer} />}
        <PlanList offer={offer} ordering={ordering} choice={choice} />
      </ScrollView>
      {plan && <PayArea offer={offer} plan={plan} choice={choice} afterPayment={afterPayment} />}
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 532, alignSelf: 'center', gap: 16, padding: 16 },
  centred: { textAlign: 'center' },
  picture: { width: '100%', height: 200, borderRadius: 20 },
});
