import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { Late } from '@/components/Late';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { toggleDraftScreen } from '@/navigation/drafts/slice';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { NotSent } from './NotSent';
import { PictureOrderFulfilled } from './PictureOrderFulfilled';
import { useSending } from './useSending';

/** In milliseconds. The order is safe by then: nobody has to wait for the printer. */
const PATIENCE = 8000;

/** Where an order goes off, and the member is told so. */
export function UploadingCountdown(props: ScreenProps<'UploadingCountdown'>) {
  const { order = {} } = useContext(OrderContext);
  const dispatch = useAppDispatch();
  const table = useTable();
  const { phase, failure, send } = useSending(order, props);

  const goOn = () => {
    trackEvent('tap_continue_from_uploading_countdown');
    dispatch(toggleDraftScreen({ selectionIndex: 1 }));
    go('Drafts');
  };
  const toAddresses = () => go('OrderAddresses', { title: translate('app_screens:OrderAddresses_title') });

  const { orderId = '' } = order;
  if (phase === 'printed') return <PictureOrderFulfilled orderId={orderId} onContinue={goOn} />;
  if (phase === 'stopped') {
    return <NotSent failure={failure} orderId={orderId} retry={send} back={toAddresses} />;
  }
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <View style={styles.waiting}>
        <LoadingIndicator />
        <PrimaryText type="title" accessibilityLiveRegion="polite">
          {translate('app_completeorder:finishing_up')}
        </PrimaryText>
        {phase === 'sent' && (
          <Late after={PATIENCE}>
            <PrimaryText style={styles.text}>{translate('app_completeorder:isSent')}</PrimaryText>
            <ButtonPrimary onPress={goOn}>{translate('app_completeorder:Continue.button')}</ButtonPrimary>
          </Late>
        )}
      </View>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 24, padding: 32 },
  text: { maxWidth: 320, textAlign: 'center' },
});
