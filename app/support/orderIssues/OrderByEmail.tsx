import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { askAboutOrder, askSupport } from '@/core/device/supportEmail';
import { translate } from '@/core/texts/translate';

interface OrderByEmailProps {
  orderId?: string;
  /** Given when the order could not be loaded. */
  onRetry?: () => void;
}

/** In the place of an order that the app cannot show or has no questions about: people answer. */
export const OrderByEmail = ({ orderId, onRetry }: OrderByEmailProps) => (
  <View style={styles.content}>
    {onRetry && (
      <>
        <PrimaryText role="alert">{translate('app_error:unable_to_fetch_data_message')}</PrimaryText>
        <ButtonPrimary onPress={onRetry}>
          {translate('web-app:SendSlide.album.sentError.button')}
        </ButtonPrimary>
      </>
    )}
    <PrimaryText>{translate('app_smartsupport:OtherSupportWanted.orderByEmail.label')}</PrimaryText>
    <ButtonPrimary
      styleType={onRetry && 'light-green'}
      onPress={() => (orderId ? askAboutOrder(orderId) : askSupport())}
    >
      {translate('app_smartsupport:OtherSupportWanted.sendEmail.button')}
    </ButtonPrimary>
  </View>
);

const styles = StyleSheet.create({ content: { gap: 20, paddingVertical: 16 } });
