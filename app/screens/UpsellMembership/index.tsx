import { ScrollView, StyleSheet } from 'react-native';
import { BusyCover } from '@/components/BusyCover';
import { Carousel } from '@/components/Carousel/Carousel';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { productsSelector } from '@/shop/shop/selectors';
import {
  ClassicMonthlyPackageId,
  ClassicYearlyPackageId,
  ClassicYearlyWithScrapbookPackageId,
} from '@/shop/shop/skuGroups';
import { MissingProduct } from '@/shop/views/MissingProduct';
import { subscriptionPackageSelector } from '@/subscriptions/subscription/slice';
import { MembershipCard } from '@/subscriptions/views/MembershipCard';
import { YearlyPlanCard } from '@/subscriptions/views/YearlyPlanCard';
import { usePlanPurchase } from './usePlanPurchase';

const OFFERED = [ClassicYearlyWithScrapbookPackageId, ClassicYearlyPackageId];

/** Lets who pays by the month pay a year ahead. Everybody else, and who has just done so, sees what they have. */
export function UpsellMembership() {
  const styles = useThemedStyles(createStyles);
  const packageId = useAppSelector(subscriptionPackageSelector);
  const products = useAppSelector(productsSelector);
  const { isBusy, isBought, buy } = usePlanPurchase();
  const plans = OFFERED.flatMap((sku) => products[sku] ?? []);
  // The membership follows a payment later, sometimes by a day.
  const canPayAhead = packageId === ClassicMonthlyPackageId && !isBought;
  if (canPayAhead && plans.length === 0) return <MissingProduct />;
  return (
    <OfflineBannerContainer style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {canPayAhead ? (
          <Carousel
            label={translate('app_screens:UpsellSubscription.screen.title')}
            items={plans}
            keyOf={({ key }) => key}
            renderItem={(plan) => <YearlyPlanCard product={plan} onPress={() => buy(plan)} />}
            peek={12}
          />
        ) : (
          <MembershipCard />
        )}
      </ScrollView>
      {isBusy && <BusyCover />}
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['expanded-background-color-1'] },
    content: { width: '100%', maxWidth: 560, alignSelf: 'center', paddingVertical: 24 },
  });
