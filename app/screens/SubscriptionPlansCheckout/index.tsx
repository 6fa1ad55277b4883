import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import hero from '@/assets/images/plans_hero.png';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { TextLink } from '@/components/TextLink';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { getLinksfromLocize } from '@/core/texts/webLinks';
import { useSingleRun } from '@/core/useSingleRun';
import { go, goBack } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import type { ScreenProps } from '@/navigation/routes/params';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import { systemLinks } from '@/platform/systemLinks';
import { tellNotAdded } from '@/shop/checkout/addedDialogs';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { useOffer } from '@/shop/shop/useOffer';
import { type Period, packageIds } from '@/subscriptions/products/packages';
import { offerForPlans } from '@/subscriptions/products/planPrices';
import { RedeemedCode } from '@/subscriptions/products/RedeemedCode';
import { useSubscriptions } from '@/subscriptions/products/useSubscriptions';
import { PhotoSizesList } from './PhotoSizesList';
import { Plans } from './Plans';
import { SubscriptionBenefitsList } from './SubscriptionBenefitsList';

const visitWebsite = () =>
  systemLinks.open(getLinksfromLocize().site).catch((error) => console.warn('cannot open the site', error));

/** The second step to a membership: how it is paid. */
export function SubscriptionPlansCheckout({ route, navigation }: ScreenProps<'SubscriptionPlansCheckout'>) {
  const { packageType = 'classic' } = route.params ?? {};
  const table = useTable();
  const { bottom } = useSafeAreaInsets();
  const { subscriptions, hasFailed, load } = useSubscriptions();
  const { addProductToOrder } = useCheckoutContext();
  const offer = offerForPlans(useOffer());
  const [period, setPeriod] = useState<Period>('yearly');
  const [isBusy, run] = useSingleRun();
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

  const checkOut = async () => {
    const product = { monthly, yearly }[period];
    const order = await addProductToOrder({ product, units: 1, clearOrder: true }).catch(() => undefined);
    // Who has left meanwhile is not taken along.
    if (!navigation.isFocused()) return;
    if (order) go('Sub_Checkout', { navigateAfterPayment: 'SubscriptionFullfillment' });
    else tellNotAdded();
  };
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 20 }}>
        <Image aria-hidden source={hero} resizeMode="cover" style={styles.hero} />
        <View style={styles.column}>
          {offer && <RedeemedCode />}
          <ScriptText role="heading" style={styles.centred}>
            {translate(`app_SubscriptionPlans:SubscriptionPlan.${packageType}.title`)}
          </ScriptText>
          <Plans monthly={monthly} yearly={yearly} offer={offer} value={period} onChange={setPeriod} />
          <ButtonPrimary isLoading={isBusy} onPress={() => run(checkOut)}>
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
  hero: { width: '100%', height: 'auto', aspectRatio: 420 / 220 },
  column: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 20, padding: 20 },
  centred: { textAlign: 'center' },
});
