/*
 * Draws the pressable banner that invites to redeem a code, and tells how tall it has to be. The
 * banner itself sets no height: whoever places it gives it a box, and bannerHeight is there to
 * reckon that box. At a font scale of 1 it gives 140, at 1.5 it gives 185.
 */
import { Image, StyleSheet, View } from 'react-native';
import picture from '@/assets/images/redeem_banner.png';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ink } from '@/components/theme/colors';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';

/**
 * Outside the component, as it needs nothing from it.
 */
function redeem(): void {
  trackEvent('redeem_code');
  go('RedeemCode');
}

/** There is room for two lines of title. */
export const bannerHeight = (fontScale: number) => 50 + 90 * fontScale;

/** Leads to where a code is typed. It fills its box. */
export const RedeemGiftCodeBanner = () => (
  <PressableHaptic onPress={redeem} style={styles.banner}>
    <Image aria-hidden source={picture} resizeMode="cover" style={styles.picture} />
    <View style={styles.words}>
      <PrimaryText type="header-3" style={styles.title}>
        {translate('shop:RedeemGiftCodeBanner.title')}
      </PrimaryText>
      <View style={styles.pill}>
        <PrimaryText type="label" style={styles.label}>
          {translate('shop:RedeemGiftCodeBanner.redeem.label')}
        </PrimaryText>
      </View>
    </View>
  </PressableHaptic>
);

/**
 * The picture lies behind the words and fills the banner, whose hidden overflow cuts it to the
 * round corners. The words keep to the left half.
 */
const styles = StyleSheet.create({
  banner: { flex: 1, width: '100%', maxWidth: 500, borderRadius: 20, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  words: { flex: 1, width: '50%', justifyContent: 'center', alignItems: 'flex-start', gap: 12, padding: 16 },
  title: { color: ink, letterSpacing: 0.2, lineHeight: 26 },
  pill: { paddingVertical: 6, paddingHorizontal: 16, borderRadius: 20, backgroundColor: 'black' },
  label: { color: 'white', fontWeight: 'bold', textTransform: 'uppercase' },
});
