import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CelebrationBanner } from '@/components/CelebrationBanner';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { ExplodingEnvelope } from '@/components/Illustrations/ExplodingEnvelope';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { SecondaryText } from '@/components/Text/SecondaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { selectCouponReferralsCount } from '@/shop/codes/slice';
import { CouponCodeView } from './CouponCodeView';
import { ShareMGMCodeButton } from './ShareMGMCodeButton';

/** The member invites friends: both get a month. */
export function MemberGetMember({ route }: ScreenProps<'MemberGetMember' | 'MemberGetMemberScreen_Modal'>) {
  const styles = useThemedStyles(createStyles);
  const { top } = useSafeAreaInsets();
  const isBelowHeader = route.name === 'MemberGetMember';
  const months = useAppSelector(selectCouponReferralsCount);
  // On a small phone the button for sharing is in view too.
  const bandHeight = Math.min(250, useWindowDimensions().height * 0.3);
  return (
    <OfflineBannerContainer notchSupport={!isBelowHeader} style={styles.screen}>
      <View style={[styles.page, { paddingTop: isBelowHeader ? 0 : top }]}>
        <PressableHaptic
          accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
          onPress={goBack}
          style={styles.close}
        >
          <BitmapIcon icon="close" iconStyle={styles.cross} />
        </PressableHaptic>
        <ScrollView>
          <SecondaryText type="header" role="heading" style={styles.title}>
            {translate('app_screens:MGM.title')}
          </SecondaryText>
          <View aria-hidden style={[styles.band, { height: bandHeight }]}>
            <View style={[styles.disc, { width: bandHeight * 0.88 }]}>
              <ExplodingEnvelope width={bandHeight * 0.8} />
            </View>
          </View>
          {months > 0 && (
            <CelebrationBanner>
              {translate(`app_screens:${months === 1 ? 'MGM_oneMonth' : 'MGM_multipleMonthsAlready'}`, {
                months,
              })}
            </CelebrationBanner>
          )}
          <View style={styles.invitation}>
            <PrimaryText style={styles.text}>{translate('app_screens:MGM_description_text')}</PrimaryText>
            <CouponCodeView />
            <ShareMGMCodeButton />
            <PrimaryText type="label" style={styles.text}>
              {translate('app_screens:MGM.disclaimer.label')}
            </PrimaryText>
          </View>
        </ScrollView>
      </View>
    </OfflineBannerContainer>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['background-tertiary'] },
    page: { flex: 1 },
    close: { alignSelf: 'flex-end', width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    cross: { width: 15, height: 15 },
    title: { alignSelf: 'center', maxWidth: 300, paddingBottom: 24, textAlign: 'center' },
    band: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: table['background-quaternary'],
    },
    /** The envelope has nearly the colour of the band. */
    disc: {
      aspectRatio: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 125,
      backgroundColor: table['promo-bg'],
    },
    invitation: { alignItems: 'center', gap: 16, padding: 24 },
    text: { maxWidth: 400, textAlign: 'center' },
  });
