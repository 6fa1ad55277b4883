import { StyleSheet, View } from 'react-native';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { translate } from '@/core/texts/translate';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import { discountedPrice } from '@/shop/codes/discountedPrice';
import { CheckoutPayButton } from '@/shop/payments/CheckoutPayButton';
import type { PaymentResult } from '@/shop/payments/types';
import type { FormattedProduct } from '@/shop/shop/types';
import type { PlanInCart } from './usePlanInCart';

interface PayAreaProps {
  offer: CouponPackages;
  plan: FormattedProduct;
  choice: PlanInCart;
  afterPayment: (result: PaymentResult) => void;
}

const text = (name: string, values?: object) => translate(`app_GiftRedemption:${name}`, { ...values });

/** Takes the payment for the chosen plan, once the cart holds it. */
export function PayArea({ offer, plan, choice: { state, confirm }, afterPayment }: PayAreaProps) {
  const { pendingOrder } = useCheckoutContext();
  const borderColor = useTable()['border-color'];
  const { price } = discountedPrice(plan, offer);
  const fee = state === 'ready' && price === 0 ? pendingOrder?.totalToCharge : 0;
  // What was bought for longer is bought again for as long; a gift goes on by the month.
  const isGift = state === 'ready' && (pendingOrder?.totalVoucher ?? 0) > 0;
  const renewsByMonth = !plan.prepaidMonths || isGift;
  return (
    <BottomBarContainer style={[styles.bar, { borderColor }]}>
      <View style={styles.content}>
        {fee ? (
          <PrimaryText type="label" style={styles.centred}>
            {text('RedeemGift.FeeExplainer', { charge: fee })}
          </PrimaryText>
        ) : null}
        {state === 'ready' ? (
          <CheckoutPayButton navigateAfterPaymentHandler={afterPayment} />
        ) : (
          <ButtonPrimary isLoading={state === 'writing'} onPress={() => confirm(plan)}>
            {state === 'failed'
              ? translate('web-app:SendSlide.album.sentError.button')
              : text('RedeemProductChoice.continue.button', { charge: formatPrice2(price, plan.currency) })}
          </ButtonPrimary>
        )}
        {renewsByMonth && (
          <PrimaryText type="label" style={styles.centred}>
            {text('RedeemGift.RenewalExplainer')}
          </PrimaryText>
        )}
      </View>
    </BottomBarContainer>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'relative', marginTop: 0, borderTopWidth: StyleSheet.hairlineWidth },
  content: { width: '100%', maxWidth: 532, alignSelf: 'center', gap: 10, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
});
