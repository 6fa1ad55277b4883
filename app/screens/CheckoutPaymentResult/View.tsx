import { Image, ScrollView, StyleSheet, View } from 'react-native';
import banner from '@/assets/images/payment_result_banner.png';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { NotificationPromptAlert } from '@/components/NotificationPromptAlert';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { isPaid } from '@/shop/payments/isPaid';

interface CheckoutPaymentResultViewProps {
  /** As the payment service names it; '' when there is none. */
  result: string;
  handleClose: () => void;
  showNotificationPrompt: boolean;
  notificationAllowHandler: () => void;
  notificationDismissHandler: () => void;
}

export function CheckoutPaymentResultView({
  result,
  handleClose,
  showNotificationPrompt,
  notificationAllowHandler,
  notificationDismissHandler,
}: CheckoutPaymentResultViewProps) {
  const isOnItsWay = isPaid({ resultCode: result });
  const text = (part: 'title' | 'description') =>
    translate(`shop:CheckoutPaymentResult.${result || 'unknown'}.${part}`);
  return (
    <OfflineBannerContainer style={{ backgroundColor: useTable()['background-primary'] }}>
      <ScrollView contentContainerStyle={[styles.content, !isOnItsWay && styles.alone]}>
        {isOnItsWay && <Image aria-hidden source={banner} resizeMode="cover" style={styles.banner} />}
        <View style={styles.words}>
          <PrimaryText type="header-3" role="heading" style={styles.centred}>
            {text('title')}
          </PrimaryText>
          <PrimaryText style={styles.centred}>{text('description')}</PrimaryText>
        </View>
      </ScrollView>
      {showNotificationPrompt && (
        <NotificationPromptAlert
          text={translate('app_onboarding_v2:notification_modal.prompt.description')}
          allowHandler={notificationAllowHandler}
          dismissHandler={notificationDismissHandler}
          positionStyle={styles.prompt}
        />
      )}
      <BottomBarContainer>
        <ButtonPrimary onPress={handleClose}>
          {translate(
            isOnItsWay
              ? 'shop:CheckoutPaymentResult.done.button'
              : 'app_payment:payment_result_refused_button',
          )}
        </ButtonPrimary>
      </BottomBarContainer>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 100 },
  alone: { justifyContent: 'center' },
  banner: { width: '100%', height: 150 },
  words: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 16, padding: 32 },
  centred: { textAlign: 'center' },
  prompt: { paddingBottom: 150 },
});
