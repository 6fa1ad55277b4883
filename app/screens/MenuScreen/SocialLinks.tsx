import { StyleSheet, View } from 'react-native';
import { FacebookIcon, InstagramIcon, TiktokIcon } from '@/components/Icons/SocialIcons';
import { PressableHaptic } from '@/components/PressableHaptic';
import { ScriptText } from '@/components/Text/ScriptText';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { openLink } from '@/core/device/openLink';
import { translate } from '@/core/texts/translate';
import { buildConfig } from '@/platform/buildConfig';

const networks = [
  { name: 'tiktok', label: 'TikTok', Icon: TiktokIcon },
  { name: 'instagram', label: 'Instagram', Icon: InstagramIcon },
  { name: 'facebook', label: 'Facebook', Icon: FacebookIcon },
];

function openProfile(social: string): void {
  trackEvent('menu_social_selected', { social });
  const url = buildConfig.get(`${social.toUpperCase()}_URL`) || `https://${social}.fotella.test`;
  openLink(url);
}

export function SocialLinks() {
  const color = useTable()['logo-tint-color'];
  return (
    <View style={styles.links}>
      <ScriptText type="header-1">{translate('app_menu:Menu.followUs.label')}</ScriptText>
      <View style={styles.row}>
        {networks.map(({ name, label, Icon }) => (
          <PressableHaptic
            key={name}
            accessibilityRole="link"
            accessibilityLabel={label}
            onPress={() => openProfile(name)}
            style={styles.link}
          >
            <Icon color={color} />
          </PressableHaptic>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  links: { alignItems: 'center', marginTop: 16 },
  row: { flexDirection: 'row', gap: 16 },
  link: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
