import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { FormPage } from '@/components/FormPage';
import { SingleChoice } from '@/components/SingleChoice';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { askForDetails } from '@/support/orderIssues/askForDetails';
import { OrderByEmail } from '@/support/orderIssues/OrderByEmail';
import { reasonsByType } from '@/support/orderIssues/reasons';
import type { SupportIssue } from '@/support/orderIssues/types';

/** Asks what is wrong with an order. */
export function OrderResolution_SelectionChoice({ route }: ScreenProps<'OrderResolution_SelectionChoice'>) {
  const { order } = route.params;
  const [reason, setReason] = useState<SupportIssue['reason']>();
  useEffect(() => trackScreenChange('OrderResolution_SelectionChoice'), []);

  const choices = reasonsByType[order.type]?.map(([value, key]) => ({
    value,
    label: translate(`app_smartsupport:ReasonChoice.reasons.${key}`),
  }));
  const choose = (chosen: SupportIssue['reason']) => {
    if (chosen !== reason) trackEvent('support_reason_selected', { reason: chosen });
    setReason(chosen);
  };
  const goOn = (supportReason: SupportIssue['reason']) => {
    trackEvent('smart_support_reason', { orderId: order.orderId, supportReason });
    askForDetails({ order, supportReason });
  };
  const title = translate('app_smartsupport:ReasonChoice.title');
  return (
    <FormPage news={reason}>
      <View style={styles.content}>
        <PrimaryText type="header-3" role="heading">
          {title}
        </PrimaryText>
        {choices ? (
          <SingleChoice label={title} choices={choices} value={reason} onChange={choose} />
        ) : (
          <OrderByEmail orderId={order.orderId} />
        )}
        {reason && (
          <ButtonPrimary onPress={() => goOn(reason)}>
            {translate('app_manageSubscription:CancelReasons.continue.button')}
          </ButtonPrimary>
        )}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ content: { gap: 16 } });
