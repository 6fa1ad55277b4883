import { StyleSheet, View } from 'react-native';
import { SingleChoice } from '@/components/SingleChoice';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import { discountedPrice } from '@/shop/codes/discountedPrice';
import { plansFor } from '@/shop/codes/plans';
import type { FormattedProduct } from '@/shop/shop/types';
import { Price } from '@/shop/views/Price';
import type { PlanInCart } from './usePlanInCart';

interface PlanListProps {
  offer: CouponPackages;
  ordering: string[];
  choice: PlanInCart;
}

/** The plans that a code is good for, with what is left to pay for each. */
export function PlanList({ offer, ordering, choice: { plan: chosen, choose } }: PlanListProps) {
  const plans = plansFor(offer.products, ordering);
  const select = (sku: string) => {
    const plan = plans.find(({ key }) => key === sku);
    if (!plan || plan === chosen) return;
    trackEvent('redeem_plan_selected', { sku });
    choose(plan);
  };
  const prices = (plan: FormattedProduct) => (
    <View style={styles.prices}>
      <Price type="body-bold" price={discountedPrice(plan, offer).price} currency={plan.currency} />
      <Price type="label" price={plan.price} currency={plan.currency} style={styles.fullPrice} />
    </View>
  );
  return (
    <SingleChoice
      label={translate('app_GiftRedemption:RedeemProductChoice2.title')}
      choices={plans.map((plan) => ({ value: plan.key, label: plan.title, mark: prices(plan) }))}
      value={chosen?.key}
      onChange={select}
    />
  );
}

const styles = StyleSheet.create({
  prices: { alignItems: 'flex-end' },
  fullPrice: { textDecorationLine: 'line-through', opacity: 0.5 },
});
