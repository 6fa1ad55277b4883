import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';

function openTerms(): void {
  trackEvent('terms_agreement');
  go('WebViewScreen', {
    url: translate('links:terms_and_conditions'),
    title: translate('app_screens:terms_conditions_title'),
  });
}

/** The whole line opens them: the link alone is too small for a finger. */
export const TermsLine = () => (
  <Pressable accessibilityRole="link" onPress={openTerms} style={styles.area}>
    <PrimaryText type="label" style={styles.line}>
      {`${translate('app_onboarding_v2:sign_up_page.terms.label').trim()} `}
      <PrimaryText type="label" style={styles.link}>
        {translate('app_onboarding_v2:sign_up_page.terms.link')}
      </PrimaryText>
    </PrimaryText>
  </Pressable>
);

const styles = StyleSheet.create({
  area: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  line: { textAlign: 'center', lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
});
