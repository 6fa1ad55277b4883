import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormPage } from '@/components/FormPage';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { useKeyboardRoom } from '@/components/useKeyboardRoom';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { OrderFeedbackPreview } from '@/support/orderFeedback/OrderFeedbackPreview';
import { OrderFeedbackReasonsForm } from '@/support/orderFeedback/OrderFeedbackReasonsForm';
import { OrderRatingFaces } from '@/support/orderFeedback/OrderRatingFaces';
import { tellMissingOrder } from '@/support/orderFeedback/tellMissingOrder';
import { useRatedOrder } from '@/support/orderFeedback/useRatedOrder';
import { Buttons } from './Buttons';
import { Header } from './Header';
import { useFeedback } from './useFeedback';
import { useUncovering } from './useUncovering';

/** Asks how the member likes an order that has arrived, on a page of its own. */
export function OrderFeedback({ route, navigation }: ScreenProps<'OrderFeedback'>) {
  const { orderId, notificationId = '', notification } = route.params;
  const topic = notification?.topic ?? '';
  const table = useTable();
  // To the first screen of the stack around this one.
  const close = () => navigation.popToTop();
  const { picture, isLoading } = useRatedOrder(orderId, (found) => {
    const { type, status } = found ?? {};
    tellMissingOrder({ error_message: 'could not load order', orderId, type, status }, close);
  });
  const { upper, lower, uncover } = useUncovering();
  const feedback = useFeedback({ orderId, notificationId, topic, close, uncover });
  const { step, rating } = feedback;
  const isSent = step === 'sent';
  // The field for comments and the button are at the end.
  const isTyping = useKeyboardRoom() > 0;
  const isThanking = step === 'review' || isSent;
  return (
    <OfflineBannerContainer notchSupport style={{ backgroundColor: table['background-primary'] }}>
      <View style={[styles.page, { paddingTop: useSafeAreaInsets().top }]}>
        <Header
          title={translate(`app_orderFeedback:${isThanking ? 'ThankYou' : 'RateOrder'}.title`)}
          onClose={close}
        />
        {isLoading ? (
          <View style={styles.loading}>
            <LoadingIndicator />
          </View>
        ) : (
          <FormPage news={isTyping}>
            {(step === 'rating' || step === 'review') && (
              <Animated.View {...upper} style={[styles.block, upper.style]}>
                <OrderFeedbackPreview picture={picture} />
                <Question>
                  {translate(
                    `app_orderFeedback:${step === 'review' ? 'AppStoreRating' : 'RateOrder'}.header`,
                  )}
                </Question>
              </Animated.View>
            )}
            <Animated.View style={[styles.block, lower.style]}>
              {step !== 'review' && (
                <OrderRatingFaces rating={rating} onChoose={isSent ? undefined : feedback.rate} />
              )}
              {step === 'form' && (
                <OrderFeedbackReasonsForm
                  topic={topic}
                  details={feedback.details}
                  onChange={feedback.setDetails}
                />
              )}
              {isSent && <Thanks />}
              <Buttons feedback={feedback} onClose={close} />
            </Animated.View>
          </FormPage>
        )}
      </View>
    </OfflineBannerContainer>
  );
}

const Question = ({ children }: { children: string }) => (
  <PrimaryText role="heading" type="bold-title" fill={useTable()['colors-green']} style={styles.centred}>
    {children}
  </PrimaryText>
);

const Thanks = () => (
  <>
    <Question>{translate('app_orderFeedback:RateOrder.feedbackSubmitted.header')}</Question>
    <PrimaryText style={styles.centred}>
      {translate('app_orderFeedback:RateOrder.feedbackSubmitted.header2')}
    </PrimaryText>
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { flex: 1, justifyContent: 'center' },
  block: { gap: 16, paddingBottom: 16 },
  centred: { textAlign: 'center' },
});
