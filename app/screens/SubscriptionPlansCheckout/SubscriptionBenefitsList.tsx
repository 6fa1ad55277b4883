import { translate } from '@/core/texts/translate';
import { Benefit } from '@/subscriptions/views/Benefit';
import { Foldable } from './Foldable';

const BENEFITS = [1, 2, 3, 4, 5, 6, 7];

export const SubscriptionBenefitsList = () => (
  <Foldable
    title={translate('plan_selection:benefits_of_fotella_title')}
    event="choose_subscription_benefits"
  >
    {BENEFITS.map((number) => (
      <Benefit key={number}>{translate(`plan_selection:benefits_of_fotella_${number}`)}</Benefit>
    ))}
  </Foldable>
);
