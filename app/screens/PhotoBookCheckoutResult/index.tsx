import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { LateNotificationPrompt } from '@/components/LateNotificationPrompt';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { StarRating } from '@/components/StarRating';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { TiltedCoverPreview } from '@/photoBooks/views/TiltedCoverPreview';
import { monitoring } from '@/platform/watchers';

const events: Record<string, string> = {
  authorised: 'photo_book_payment_thanks',
  received: 'photo_book_payment_received',
  pending: 'photo_book_payment_pending',
  refused: 'photo_book_payment_refused',
  error: 'photo_book_payment_error',
  cancelled: 'photo_book_payment_cancelled',
};

const text = (name: string) => translate(`app_photobooks:CheckoutResult.${name}`);

/** Fewer stars lead to the question what went wrong. */
const GOOD = 4;

/** After the payment of a book: how did the member like making it? */
export function PhotoBookCheckoutResultScreen({
  route,
  navigation,
}: ScreenProps<'photoBook-details-checkoutResult'>) {
  const { photoBookId, orderId, resultCode } = route.params;
  const table = useTable();
  const [rating, setRating] = useState(0);
  useEffect(() => {
    monitoring.breadcrumb({
      category: 'PhotoBookCheckoutResult',
      message: 'Checkout Payment Authorisation Result',
      level: 'info',
      data: { resultCode, photoBookId, orderId },
    });
    const event = events[resultCode.toLowerCase()];
    if (event) trackEvent(event);
  }, [resultCode, photoBookId, orderId]);
  const finish = () => {
    const review = { rating, orderId: photoBookId };
    if (rating >= GOOD) {
      trackEvent('photo_book_review', review);
      go('PhotoBooksHome');
    } else {
      navigation.popToTop();
      go('photoBook-orderFeedback', review);
    }
  };
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <ScrollView contentContainerStyle={styles.content}>
        <TiltedCoverPreview photoBookId={photoBookId} scale={0.5} />
        <PrimaryText type="header-3" role="heading">
          {text('title')}
        </PrimaryText>
        <PrimaryText style={styles.text}>{text('body')}</PrimaryText>
        <View style={styles.delivery}>
          <VectorIcon icon="truck" color={table['themed-text']} />
          <View>
            <PrimaryText type="body-bold">{text('fastDelivery.title')}</PrimaryText>
            <PrimaryText>{text('fastDelivery.description')}</PrimaryText>
          </View>
        </View>
        <StarRating title={text('rateOrder.title')} onRatingHandler={setRating} />
      </ScrollView>
      <LateNotificationPrompt />
      <BottomBarContainer>
        <ButtonPrimary inactive={rating === 0} onPress={finish}>
          {text('done.button')}
        </ButtonPrimary>
      </BottomBarContainer>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingBottom: 100 },
  text: { paddingHorizontal: 32, textAlign: 'center' },
  delivery: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
