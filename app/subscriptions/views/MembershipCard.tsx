import { PrimaryText } from '@/components/Text/PrimaryText';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { subscriptionPackageSelector } from '../subscription/slice';

/** The member's package, and when it is paid next. */
export function MembershipCard() {
  const packageId = useAppSelector(subscriptionPackageSelector);
  return <PrimaryText>{translate(`app_manageSubscription:PackageDetail.${packageId}`)}</PrimaryText>;
}
