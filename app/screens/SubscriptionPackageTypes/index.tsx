import { ScrollView, StyleSheet } from 'react-native';
import { isAnonymousSelector, userIdSelector } from '@/account/user/slice';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import { dialogs } from '@/platform/dialogs';
import { useOffer } from '@/shop/codes/useOffer';
import { ClassicYearlyWithScrapbookPackageId } from '@/shop/shop/skuGroups';
import { type PackageType, packageIds } from '@/subscriptions/products/packages';
import { offerForPlans } from '@/subscriptions/products/planPrices';
import { useSubscriptions } from '@/subscriptions/products/useSubscriptions';
import { RedeemedCode } from '@/subscriptions/views/RedeemedCode';
import { PackageCard } from './PackageCard';

/** The product that tells whether a package is sold at all. */
const soldWith: Record<PackageType, string> = {
  classic: ClassicYearlyWithScrapbookPackageId,
  family: packageIds.family.monthly,
};

/** The first step to a membership: how many photos a month. */
export function SubscriptionPackageTypes() {
  const table = useTable();
  const { subscriptions, hasFailed, load } = useSubscriptions();
  const offer = offerForPlans(useOffer());
  const userId = useAppSelector(userIdSelector);
  const needsAccount = useAppSelector(isAnonymousSelector) || !userId;
  if (!subscriptions) return <MissingContent isLoading={!hasFailed} onRetry={load} />;

  const open = (packageType: PackageType) => {
    if (subscriptions[soldWith[packageType]]) go('SubscriptionPlansCheckout', { packageType });
    else dialogs.alert(translate('app_manageSubscription:ComingSoon.screen.title'));
  };
  const choose = (type: PackageType) => {
    trackEvent('package_selected', { type });
    if (needsAccount) {
      go('SignUp_Modal', { fromScreen: 'SubscriptionPackageTypes', onAccountSuccess: () => open(type) });
      return;
    }
    triggerHapticFeedback();
    open(type);
  };
  const cardOf = (type: PackageType) => (
    <PackageCard
      type={type}
      product={subscriptions[packageIds[type].yearly]}
      offer={offer}
      onPress={() => choose(type)}
    />
  );
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <ScrollView contentContainerStyle={styles.content}>
        {offer && <RedeemedCode />}
        {cardOf('classic')}
        {cardOf('family')}
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 20, padding: 20 },
});
