import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { TextLink } from '@/components/TextLink';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { askAboutOrder } from '@/core/device/supportEmail';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { Resolution } from './Resolution';
import { useResolution } from './useResolution';

/** Sends the issue, and says what is done about it. */
export function OrderResolution_Submission({ route, navigation }: ScreenProps<'OrderResolution_Submission'>) {
  const { order, supportReason } = route.params;
  const table = useTable();
  const outcome = useResolution(route.params);
  useEffect(() => trackScreenChange('OrderResolution_Submission'), []);

  const facts = { orderId: order.orderId, supportReason, resolutionStatus: outcome?.status };
  const close = () => {
    // A second tap would also close what lies below.
    if (!navigation.isFocused()) return;
    trackEvent('smart_support_complete', facts);
    // The whole flow, back to where it was opened.
    navigation.getParent()?.goBack();
  };
  const contact = () => {
    trackEvent('smart_support_complete_contact_cs', facts);
    askAboutOrder(order.orderId);
  };
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      {outcome ? (
        <View style={styles.content}>
          <Resolution {...outcome} />
          <ButtonPrimary onPress={close}>
            {translate('app_smartsupport:OrderResolution_Submission.continue.button')}
          </ButtonPrimary>
          <TextLink onPress={contact}>
            {translate('app_smartsupport:ContactCustomerSupportLink.label')}
          </TextLink>
        </View>
      ) : (
        <View style={styles.loading}>
          <LoadingIndicator />
        </View>
      )}
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  content: {
    flex: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    gap: 20,
    padding: 24,
    paddingBottom: 30,
  },
});
