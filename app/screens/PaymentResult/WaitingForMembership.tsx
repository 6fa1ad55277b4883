import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { Late } from '@/components/Late';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

/** In milliseconds. The payment is made by then: nobody has to wait for what it brings about. */
const PATIENCE = 60_000;

export function WaitingForMembership({ onLeave }: { onLeave: () => void }) {
  return (
    <OfflineBannerContainer notchSupport style={{ backgroundColor: useTable()['background-primary'] }}>
      <View style={styles.content}>
        <LoadingIndicator />
        <PrimaryText type="header-3" role="heading" style={styles.centred}>
          {translate('app_payment:payment_result_authorized_updating_title')}
        </PrimaryText>
        <PrimaryText style={styles.centred}>
          {translate('app_payment:payment_result_authorized_updating_text')}
        </PrimaryText>
        <Late after={PATIENCE}>
          <PrimaryText accessibilityLiveRegion="polite" style={styles.centred}>
            {translate('app_payment:payment_result_pending_text')}
          </PrimaryText>
          <ButtonPrimary onPress={onLeave}>{translate('app_common:continue')}</ButtonPrimary>
        </Late>
      </View>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  centred: { maxWidth: 320, textAlign: 'center' },
});
