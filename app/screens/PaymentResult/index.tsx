import { useEffect, useState } from 'react';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import { isPaid } from '@/shop/payments/isPaid';
import { useResultOpening } from '@/shop/payments/useResultOpening';
import { getUserSubscription } from '@/subscriptions/subscription/operations';
import { subscriptionSelector } from '@/subscriptions/subscription/slice';
import { MembershipBegun } from '@/subscriptions/views/MembershipBegun';
import { WaitingForMembership } from './WaitingForMembership';

const NEXT_LOOK = 3000;

const others = ['received', 'pending', 'refused', 'cancelled', 'error'];

/** As the events and the texts call it. */
function resultOf(resultCode: string): string {
  const code = resultCode.toLowerCase();
  if (code === 'authorised') return 'thanks';
  return others.includes(code) ? code : 'unknown';
}

/** The first membership is open when it has a set to fill, which the backend brings about after the payment. */
function useIsOpening(isBought: boolean, packageOrderId = ''): boolean {
  const subscription = useAppSelector(subscriptionSelector);
  const dispatch = useAppDispatch();
  const [isFirst] = useState(isBought && !subscription.packageId);
  const isOpening = isFirst && !subscription.activeOrder && !packageOrderId;

  // biome-ignore lint/correctness/useExhaustiveDependencies: for each record
  useEffect(() => trackEvent('Subscription was updated'), [subscription]);
  useEffect(() => {
    if (!isOpening) return;
    const timer = setInterval(() => dispatch(getUserSubscription()), NEXT_LOOK);
    return () => clearInterval(timer);
  }, [isOpening, dispatch]);
  return isOpening;
}

/** What has become of the payment for a membership. */
export function PaymentResult({ route, navigation }: ScreenProps<'PaymentResult'>) {
  const { resultCode = '', packageOrderId } = route.params ?? {};
  const result = resultOf(resultCode);
  const isOpening = useIsOpening(result === 'thanks', packageOrderId);

  useResultOpening('PaymentResult', resultCode, () => {
    trackScreenChange(`payment_${result}`);
    trackEvent(`payment_${result}`);
  });

  const leave = () => {
    trackEvent(`payment_${result}_next`);
    if (isPaid({ resultCode })) navigation.popToTop();
    else navigation.replace('Checkout', { navigateAfterPayment: 'SubscriptionFullfillment' });
  };
  if (isOpening) return <WaitingForMembership onLeave={leave} />;
  if (result === 'thanks' || result === 'received') {
    const start = () => {
      trackEvent('subscription_payment_thanks_next');
      trackEvent('payment_thanks_next');
      // The first set to fill stands there.
      go('Home_tab');
    };
    return <MembershipBegun texts="app_SubscriptionPlans:OrderSuccess" continueHandler={start} />;
  }
  return (
    <ScreenMessage
      title={translate(`app_payment:payment_result_${result}_title`)}
      text={translate(`app_payment:payment_result_${result}_text`)}
      button={translate(`app_payment:payment_result_${result}_button`)}
      onPress={leave}
    />
  );
}
