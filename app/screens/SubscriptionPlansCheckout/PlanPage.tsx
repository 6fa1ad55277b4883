import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import hero from '@/assets/images/plans_hero.png';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { TextLink } from '@/components/TextLink';
import { useTable } from '@/components/theme/ThemeProvider';
import { openLink } from '@/core/device/openLink';
import { translate } from '@/core/texts/translate';
import { getLinksfromLocize } from '@/core/texts/webLinks';
import { useSingleRun } from '@/core/useSingleRun';
import { useOffer } from '@/shop/codes/useOffer';
import type { FormattedProduct } from '@/shop/shop/types';
import type { PackageType, Period } from '@/subscriptions/products/packages';
import { offerForPlans } from '@/subscriptions/products/planPrices';
import { RedeemedCode } from '@/subscriptions/views/RedeemedCode';
import { PhotoSizesList } from './PhotoSizesList';
import { Plans } from './Plans';
import { SubscriptionBenefitsList } from './SubscriptionBenefitsList';

const visitWebsite = () => openLink(getLinksfromLocize().site);

interface PlanPageProps {
  packageType: PackageType;
  plans: Record<Period, FormattedProduct>;
  /** Takes as long as the plan needs to get into the cart. */
  onContinue: (plan: FormattedProduct) => Promise<void>;
}

export function PlanPage({ packageType, plans, onContinue }: PlanPageProps) {
  const table = useTable();
  const offer = offerForPlans(useOffer());
  const [period, setPeriod] = useState<Period>('yearly');
  const [isBusy, run] = useSingleRun();
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <ScrollView contentContainerStyle={styles.page}>
        <Image aria-hidden source={hero} resizeMode="cover" style={styles.hero} />
        <View style={styles.column}>
          {offer && <RedeemedCode />}
          <ScriptText role="heading">
            {translate(`app_SubscriptionPlans:SubscriptionPlan.${packageType}.title`)}
          </ScriptText>
          <Plans {...plans} offer={offer} value={period} onChange={setPeriod} />
          <ButtonPrimary isLoading={isBusy} onPress={() => run(() => onContinue(plans[period]))}>
            {translate('app_common:continue')}
          </ButtonPrimary>
          <View>
            <SubscriptionBenefitsList />
            <PhotoSizesList />
          </View>
          <View>
            <PrimaryText style={styles.centred}>
              {translate('app_SubscriptionPlans:ForMoreInformation.label')}
            </PrimaryText>
            <TextLink role="link" onPress={visitWebsite}>
              {translate('app_SubscriptionPlans:VisitWebsite.button')}
            </TextLink>
          </View>
        </View>
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  hero: { width: '100%', maxWidth: 480, height: 'auto', aspectRatio: 420 / 220, alignSelf: 'center' },
  column: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 20, padding: 20 },
  centred: { textAlign: 'center' },
});
