import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import envelope from '@/assets/images/Stock_Envelope.png';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';

/** The membership has begun. */
export function OrderSuccessView({ continueHandler }: { continueHandler: () => void }) {
  const styles = useThemedStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <OfflineBannerContainer notchSupport style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.scene}>
          <Image aria-hidden source={envelope} resizeMode="contain" style={styles.picture} />
        </View>
        <View style={[styles.card, { paddingBottom: bottom + 32 }]}>
          <ScriptText role="heading" style={styles.centred}>
            {translate('app_SubscriptionPlans:OrderSuccess.title')}
          </ScriptText>
          <PrimaryText style={styles.centred}>
            {translate('app_SubscriptionPlans:OrderSuccess.body')}
          </PrimaryText>
          <ButtonPrimary onPress={continueHandler}>
            {translate('app_SubscriptionPlans:OrderSuccess.continue.button')}
          </ButtonPrimary>
        </View>
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['tint-green'] },
    content: { flexGrow: 1 },
    scene: { flexGrow: 1, flexBasis: 180, alignItems: 'center', justifyContent: 'center', padding: 24 },
    picture: { flexGrow: 1, flexBasis: 0, width: '100%', maxWidth: 420, maxHeight: 280 },
    card: {
      alignItems: 'center',
      gap: 24,
      paddingTop: 30,
      paddingHorizontal: 32,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: table['background-primary'],
    },
    centred: { maxWidth: 420, textAlign: 'center' },
  });
