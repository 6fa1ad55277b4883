import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextLink } from '@/components/TextLink';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { useLoading } from '@/core/appContext/useLoading';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { askAboutOrder } from '@/core/device/supportEmail';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { dialogs } from '@/platform/dialogs';
import type { FulfillmentOrder } from '@/shop/shop/types';
import { OrderByEmail } from '@/support/orderIssues/OrderByEmail';
import { toSupportOrder } from '@/support/orderIssues/toSupportOrder';
import { ParcelRow } from './ParcelRow';

function offerEmail(orderId: string): void {
  trackEvent('smart_support_other_support_wanted');
  const write = () => {
    trackEvent('smart_support_other_support_wanted_send_email');
    askAboutOrder(orderId);
  };
  dialogs.alert(
    translate('app_smartsupport:OtherSupportWanted.actionSheet.title'),
    undefined,
    [
      { text: translate('app_smartsupport:OtherSupportWanted.sendEmail.button'), onPress: write },
      { text: translate('app_common:PictureOrder.Actions.cancel.label'), style: 'cancel' },
    ],
    { cancelable: true },
  );
}

/** Everything that was sent for an order of the shop. Which of it does the member need help with? */
export function FulfillmentOrderList({ route }: ScreenProps<'OrderResolution_FulfillmentOrderList'>) {
  const { orderId = '' } = route.params ?? {};
  const table = useTable();
  const [parcels, setParcels] = useState<FulfillmentOrder[]>([]);
  const { phase, load } = useLoading(async () => {
    const found = orderId && (await fotellaAPIRequest.getFulfillmentOrdersWithId(orderId));
    setParcels(Array.isArray(found) ? found : []);
  }, orderId);

  const choose = (parcel: FulfillmentOrder) =>
    go('OrderResolution_ReasonSelectionChoice', { order: toSupportOrder(parcel) });
  const isOneOfSeveral = ({ packageId }: FulfillmentOrder) =>
    parcels.filter((parcel) => parcel.packageId === packageId).length > 1;
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-tertiary'] }}>
      <View style={styles.page}>
        <FlatList
          data={parcels}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <ParcelRow parcel={item} isOneOfSeveral={isOneOfSeveral(item)} onPress={() => choose(item)} />
          )}
          ListHeaderComponent={
            <PrimaryText type="header-1" role="heading" style={styles.title}>
              {translate('app_smartsupport:SelectOrderProduct.title')}
            </PrimaryText>
          }
          ListEmptyComponent={
            phase === 'loading' ? (
              <Spinner size="large" />
            ) : (
              <OrderByEmail orderId={orderId} onRetry={phase === 'failed' ? load : undefined} />
            )
          }
          contentContainerStyle={styles.list}
        />
        {(parcels.length > 0 || phase === 'loading') && (
          <TextLink onPress={() => offerEmail(orderId)}>
            {translate('app_smartsupport:ProductNotListed.label')}
          </TextLink>
        )}
      </View>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, paddingBottom: 12 },
  title: { marginBottom: 20, fontWeight: 'bold' },
  list: { paddingBottom: 24 },
});
