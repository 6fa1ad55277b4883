import { FormPage } from '@/components/FormPage';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { go } from '@/navigation/go';
import { productSelector } from '@/shop/shop/selectors';
import { packageIds } from '@/subscriptions/products/packages';
import { subscriptionPackageSelector } from '@/subscriptions/subscription/slice';
import { MembershipCard } from '@/subscriptions/views/MembershipCard';
import { YearlyPlanCard } from '@/subscriptions/views/YearlyPlanCard';

const { monthly, yearly } = packageIds.classic;

/** Offers who pays the classic plan by the month to pay a year ahead. Everybody else sees what they have. */
export function SwitchSubscription() {
  const packageId = useAppSelector(subscriptionPackageSelector);
  const product = useAppSelector((state) => productSelector(state, yearly));
  return (
    <FormPage backgroundColor={useTable()['expanded-background-color-1']}>
      {packageId === monthly && product ? (
        <YearlyPlanCard product={product} onPress={() => go('UpsellMembership')} />
      ) : (
        <MembershipCard />
      )}
    </FormPage>
  );
}
