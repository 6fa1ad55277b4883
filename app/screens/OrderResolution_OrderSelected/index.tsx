import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { FormPage } from '@/components/FormPage';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { OptionSheet } from '@/components/OptionPicker';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { useLoading } from '@/core/appContext/useLoading';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { PictureOrderPreviewContainer } from '@/pictureOrders/views/PictureOrderPreviewContainer';
import { dialogs } from '@/platform/dialogs';
import { askForDetails } from '@/support/orderIssues/askForDetails';
import { OrderByEmail } from '@/support/orderIssues/OrderByEmail';
import { reasonsOfPrints } from '@/support/orderIssues/reasons';
import { toSupportOrder } from '@/support/orderIssues/toSupportOrder';
import type { SupportOrder } from '@/support/orderIssues/types';
import { useOriginalOrder } from '@/support/orderIssues/useOriginalOrder';

const texts = 'app_smartsupport:OrderResolution_OrderSelected';

/** Is this the set of prints? And what is wrong with it? */
export function OrderResolution_OrderSelected({ route }: ScreenProps<'OrderResolution_OrderSelected'>) {
  const { orderId } = route.params.pictureOrder;
  const { order: prints, phase, load } = useOriginalOrder(orderId);
  const [order, setOrder] = useState<SupportOrder>();
  const [isAsking, setAsking] = useState(false);
  const { load: loadParcel } = useLoading(async () => {
    const { data: parcel } = await fotellaAPIRequest.getFulfillmentOrderWithId(orderId);
    if (parcel) setOrder(toSupportOrder(parcel));
  });
  useEffect(() => trackScreenChange('OrderResolution_OrderSelected'), []);

  const confirm = () => {
    if (order) return setAsking(true);
    dialogs.alert(translate(`${texts}.notLoaded.title`));
    loadParcel();
  };
  const choose = (supportReason: string) => {
    setAsking(false);
    trackEvent('smart_support_reason', { orderId, supportReason });
    const reason = reasonsOfPrints.find((one) => one === supportReason);
    if (order && reason) askForDetails({ order, supportReason: reason });
  };
  if (phase === 'failed' && !prints) {
    return (
      <FormPage>
        <OrderByEmail orderId={orderId} onRetry={load} />
      </FormPage>
    );
  }
  return (
    <OfflineBannerContainer style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <PrimaryText type="header-3" role="heading" fill="white" style={styles.title}>
          {translate(`${texts}.title`)}
        </PrimaryText>
        <PictureOrderPreviewContainer remotePictureOrder={prints} />
        <ButtonPrimary onPress={confirm}>{translate('app_common:yes')}</ButtonPrimary>
      </ScrollView>
      {isAsking && (
        <OptionSheet
          label={translate('app_smartsupport:ReasonChoice.ActionSheet.title')}
          options={[
            ...reasonsOfPrints.map((value) => ({
              value,
              label: translate(`app_smartsupport:ReasonChoice.reasons.${value}`),
            })),
            { value: '', label: translate('app_common:PictureOrder.Actions.cancel.label') },
          ]}
          onChoose={choose}
          onClose={() => choose('')}
        />
      )}
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: 'black' },
  content: { gap: 20, paddingBottom: 50 },
  title: { padding: 20, textAlign: 'center' },
});
