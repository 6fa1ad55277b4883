import { Image, ScrollView, StyleSheet, View } from 'react-native';
import banner from '@/assets/images/payment_result_banner.png';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { LateNotificationPrompt } from '@/components/LateNotificationPrompt';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

interface OrderOnItsWayProps {
  title: string;
  text: string;
  onClose: () => void;
}

/** The order is placed, whether its money is here or on its way too. */
export function OrderOnItsWay({ title, text, onClose }: OrderOnItsWayProps) {
  return (
    <OfflineBannerContainer style={{ backgroundColor: useTable()['background-primary'] }}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image aria-hidden source={banner} resizeMode="cover" style={styles.banner} />
        <View style={styles.words}>
          <PrimaryText type="header-3" role="heading" style={styles.centred}>
            {title}
          </PrimaryText>
          <PrimaryText style={styles.centred}>{text}</PrimaryText>
        </View>
      </ScrollView>
      <LateNotificationPrompt />
      <BottomBarContainer>
        <ButtonPrimary onPress={onClose}>{translate('shop:CheckoutPaymentResult.done.button')}</ButtonPrimary>
      </BottomBarContainer>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 100 },
  banner: { width: '100%', height: 150 },
  words: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 16, padding: 32 },
  centred: { textAlign: 'center' },
});
