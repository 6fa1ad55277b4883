import { StyleSheet, View } from 'react-native';
import { trackEvent } from '@/core/analytics/tracker';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { translate } from '@/core/texts/translate';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import type { FormattedProduct } from '@/shop/shop/types';
import type { Period } from '@/subscriptions/products/packages';
import { planPrices } from '@/subscriptions/products/planPrices';
import { PlanOptionCard } from './PlanOptionCard';

/** How analytics knows the periods, whatever the package. */
const eventSkus: Record<Period, number> = { monthly: 2, yearly: 3 };

const text = (name: string, values?: { price: string }) =>
  translate(`app_SubscriptionPlans:SubscriptionPlan.${name}`, values);

interface PlansProps extends Record<Period, FormattedProduct> {
  offer?: CouponPackages;
  value: Period;
  onChange: (period: Period) => void;
}

/** The choice between paying by the month and by the year. */
export function Plans({ monthly, yearly, offer, value, onChange }: PlansProps) {
  const prices = planPrices(monthly, yearly, offer);
  const { perMonth, savings } = prices.yearly;
  const { currency } = yearly;
  const choose = (period: Period) => {
    trackEvent('plan_selected', { sku: eventSkus[period] });
    onChange(period);
  };
  return (
    <View
      role="radiogroup"
      accessibilityLabel={translate('app_SubscriptionPlans:ChoosePlan.title')}
      style={styles.plans}
    >
      <PlanOptionCard
        period="monthly"
        price={prices.monthly}
        currency={monthly.currency}
        secondaryText={text('Monthly.BilledEachMonth')}
        selected={value === 'monthly'}
        selectionHandler={() => choose('monthly')}
      />
      <PlanOptionCard
        period="yearly"
        price={prices.yearly}
        currency={currency}
        secondaryText={text('Yearly.SecondaryText', { price: formatPrice2(perMonth, currency) })}
        promotionText={
          savings > 0 ? text('Yearly.DiscountPrice', { price: formatPrice2(savings, currency) }) : undefined
        }
        selected={value === 'yearly'}
        selectionHandler={() => choose('yearly')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ plans: { gap: 20 } });
