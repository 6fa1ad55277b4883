import { StyleSheet, View } from 'react-native';
import { FotellaLogo } from '@/components/Logo/FotellaLogo';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { Text } from '@/components/Text/Text';
import { headerTitleStyle } from '@/components/theme/textStyles';
import { toDate } from '@/core/dates/toDate';
import { i18n } from '@/core/texts/i18n';
import { getMonthLabelForDate } from '@/core/texts/monthNames';
import { translate } from '@/core/texts/translate';
import { useTexts } from '@/core/texts/useTexts';

/** A text key, or words of the member's own, which may hold a colon too. */
export const titleText = (title: string) => (i18n.exists(title) ? translate(title) : title);

export function ThemedNavigationTitleText({ title = '' }: { title?: string }) {
  useTexts();
  return (
    <PrimaryText
      type="title"
      accessibilityRole="header"
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.6}
      maxFontSizeMultiplier={1.4}
      style={styles.title}
    >
      {titleText(title)}
    </PrimaryText>
  );
}

export const ThemedNavigationLogoHeader = () => (
  <View style={styles.logo}>
    <FotellaLogo style={styles.halfHigh} />
  </View>
);

/** The month of a date. */
export const NavigationMonthTitle = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" style={headerTitleStyle}>
    {getMonthLabelForDate(toDate(title)).toUpperCase()}
  </Text>
);

const styles = StyleSheet.create({
  // A long title keeps clear of the buttons beside it.
  title: { textAlign: 'center', paddingHorizontal: 16 },
  logo: { width: 200, height: '100%', justifyContent: 'center' },
  halfHigh: { height: '50%' },
});
