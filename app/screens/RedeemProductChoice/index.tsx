import { useEffect, useEffectEvent, useState } from 'react';
import { getRemoteConfigString } from '@/core/remoteConfig';
import { go } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import type { ScreenProps } from '@/navigation/routes/params';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { type CouponPackages, getPackagesForCouponCode } from '@/shop/codes/couponPackages';
import { givenPlan } from '@/shop/codes/plans';
import { refusalOf } from '@/shop/codes/refusalOf';
import { isPaid } from '@/shop/payments/isPaid';
import { tellPaymentResult } from '@/shop/payments/tellPaymentResult';
import type { PaymentResult } from '@/shop/payments/types';
import { RedemptionError } from './RedemptionError';
import { usePlanInCart } from './usePlanInCart';
import { ProductChoiceView } from './View';

/** Turns a code into a membership: the member chooses a plan and pays what is left. */
export function RedeemProductChoice({ navigation, route }: ScreenProps<'RedeemProductChoice'>) {
  const { code } = route.params;
  const cart = useCheckoutContext();
  const choice = usePlanInCart(code);
  const [ordering, setOrdering] = useState<string[]>([]);
  const [offer, setOffer] = useState<CouponPackages>();
  const [failure, setFailure] = useState<unknown>();

  const check = async () => {
    setFailure(undefined);
    try {
      const [checked, order] = await Promise.all([
        getPackagesForCouponCode(code),
        getRemoteConfigString('product_ordering'),
      ]);
      setOrdering(order.split(','));
      setOffer(checked);
      const given = givenPlan(checked);
      if (given) choice.choose(given);
    } catch (error) {
      setFailure(error);
    }
  };
  const onOpen = useEffectEvent(check);
  useEffect(() => void onOpen(), []);

  const leave = () => navigation.getParent()?.goBack();
  const giveUp = () => {
    cart.clearOrder();
    // Until a plan was chosen, the cart holds what the member had put there.
    if (choice.plan) cart.removeAllProductsFromOrder();
    leave();
  };
  const afterPayment = (result: PaymentResult) => {
    if (!isPaid(result)) {
      tellPaymentResult(result);
      return;
    }
    cart.fulfilledCheckoutEvent({ forSubscription: true });
    cart.clearOrder();
    cart.clearPendingOrder();
    if (result.resultCode === 'Pending') {
      leave();
      go('PaymentResult', result);
      return;
    }
    // Nothing leads back to a plan that is paid.
    navigation.reset({ index: 0, routes: [{ name: 'RedeemCodeResult' }] });
  };

  const reason = refusalOf(failure);
  if (reason || choice.state === 'refused') {
    return <RedemptionError errorCode={reason ?? choice.refusal} onClose={giveUp} />;
  }
  if (!offer) return <MissingContent isLoading={failure === undefined} onRetry={check} />;
  return <ProductChoiceView offer={offer} ordering={ordering} choice={choice} afterPayment={afterPayment} />;
}
