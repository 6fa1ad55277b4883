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
import { type ChosenReason, reasonsByType } from '@/support/orderIssues/reasons';

/** The last part of their text keys. */
export const reasonTexts: Record<ChosenReason, string> = {
  never_received_order: 'never_received_order',
  poor_photo_quality: 'poor_order_quality',
  wrong_photos: 'wrong_order',
  damaged_photos: 'damaged_order',
};

/** Asks what is wrong with an order. */
export function OrderResolution_SelectionChoice({ route }: ScreenProps<'OrderResolution_SelectionChoice'>) {
  const { order } = route.params;
  const [reason, setReason] = useState<ChosenReason>();
  useEffect(() => trackScreenChange('OrderResolution_SelectionChoice'), []);

  const choices = reasonsByType[order.type]?.map((value) => ({
    value,
    label: translate(`app_smartsupport:ReasonChoice.reasons.${reasonTexts[value]}`),
  }));
  const choose = (chosen: ChosenReason) => {
    if (chosen !== reason) trackEvent('support_reason_selected', { reason: chosen });
    setReason(chosen);
  };
  const goOn = (supportReason: ChosenReason) => {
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
