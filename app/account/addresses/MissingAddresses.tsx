/*
 * Fills a screen that has no addresses to show, with a spinner while they load and otherwise an
 * error text with a button to try again.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { translate } from '@/core/texts/translate';
import { ScreenMessage } from '@/navigation/ScreenMessage';

interface MissingAddressesProps {
  /**
   * Wins over the error: during a new attempt the button is gone and cannot be pressed twice.
   */
  isLoading: boolean;
  onRetry: () => void;
}

/** A screen of addresses that has none to show yet, or could not load them. */
export const MissingAddresses = ({ isLoading, onRetry }: MissingAddressesProps) =>
  isLoading ? (
    <View style={styles.loading}>
      <LoadingIndicator />
    </View>
  ) : (
    <ScreenMessage
      title={translate('app_error:General.Error.title')}
      text={translate('app_error:General.Error.description')}
      button={translate('web-app:SendSlide.album.sentError.button')}
      onPress={onRetry}
    />
  );

const styles = StyleSheet.create({ loading: { flex: 1, justifyContent: 'center' } });
