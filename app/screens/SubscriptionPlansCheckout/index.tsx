import { useEffect } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { useStillHere } from '@/core/useStillHere';
import { go, goBack } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import type { ScreenProps } from '@/navigation/routes/params';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import { tellNotAdded } from '@/shop/checkout/addedDialogs';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import type { FormattedProduct } from '@/shop/shop/types';
import { packageIds } from '@/subscriptions/products/packages';
import { useSubscriptions } from '@/subscriptions/products/useSubscriptions';
import { PlanPage } from './PlanPage';

/** The second step to a membership: how it is paid. */
export function SubscriptionPlansCheckout({ route }: ScreenProps<'SubscriptionPlansCheckout'>) {
  const { packageType = 'classic' } = route.params ?? {};
  const { subscriptions, hasFailed, load } = useSubscriptions();
  const { addProductToOrder } = useCheckoutContext();
  const stillHere = useStillHere();
  useEffect(() => trackEvent('view_package_selection'), []);

  if (!subscriptions) return <MissingContent isLoading={!hasFailed} onRetry={load} />;
  const monthly = subscriptions[packageIds[packageType].monthly];
  const yearly = subscriptions[packageIds[packageType].yearly];
  if (!monthly || !yearly) {
    return (
      <ScreenMessage
        title={translate('app_manageSubscription:ComingSoon.title')}
        text={translate('app_manageSubscription:ComingSoon.subtitle')}
        button={translate('app_manageSubscription:ComingSoon.continue.button')}
        onPress={goBack}
      />
    );
  }

  const checkOut = async (product: FormattedProduct) => {
    try {
      await addProductToOrder({ product, units: 1, clearOrder: true });
      stillHere();
      go('Sub_Checkout', { navigateAfterPayment: 'SubscriptionFullfillment' });
    } catch (error) {
      tellNotAdded(product, error);
    }
  };
  return <PlanPage packageType={packageType} plans={{ monthly, yearly }} onContinue={checkOut} />;
}
