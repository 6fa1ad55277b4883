import { StyleSheet, View } from 'react-native';
import { FotellaLogo } from '@/components/Logo/FotellaLogo';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';
import { useTexts } from '@/core/texts/useTexts';

/** A text key, or a text that is the same in every language. */
export const titleText = (title: string) => (title.includes(':') ? translate(title) : title);

export function ThemedNavigationTitleText({ title }: { title: string }) {
  useTexts();
  return (
    <PrimaryText type="title" accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {titleText(title)}
    </PrimaryText>
  );
}

export const ThemedNavigationLogoHeader = () => (
  <View style={styles.logo}>
    <FotellaLogo style={styles.halfHigh} />
  </View>
);

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  logo: { width: 200, height: '100%', justifyContent: 'center' },
  halfHigh: { height: '50%' },
});
