import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import picture from '@/assets/images/redeem_success.png';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';

/** The code has become a membership. */
export function RedeemCodeResult({ navigation }: ScreenProps<'RedeemCodeResult'>) {
  const styles = useThemedStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const text = (name: string) => translate(`app_GiftRedemption:RedemptionSuccessResult.${name}`);
  return (
    <OfflineBannerContainer notchSupport style={styles.screen}>
      <Image aria-hidden source={picture} resizeMode="cover" style={styles.picture} />
      <View style={[styles.card, { paddingBottom: bottom + 32 }]}>
        <ScriptText role="heading" style={styles.centred}>
          {text('title')}
        </ScriptText>
        <PrimaryText type="body-bold" style={styles.centred}>
          {text('body')}
        </PrimaryText>
        <ButtonPrimary onPress={() => navigation.getParent()?.goBack()}>
          {text('continue.button')}
        </ButtonPrimary>
      </View>
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['tint-green'] },
    picture: { flex: 1, width: '100%' },
    card: {
      alignItems: 'center',
      gap: 24,
      marginTop: -20,
      paddingTop: 30,
      paddingHorizontal: 32,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: table['background-primary'],
    },
    centred: { maxWidth: 420, textAlign: 'center' },
  });
