import { StyleSheet } from 'react-native';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { shareInboxLink } from '@/media/photoSelector/inboxLink';

const invite = () => {
  trackEvent('share_inbox_link');
  shareInboxLink();
};

export function InboxInviteButton() {
  const styles = useThemedStyles(createStyles);
  return (
    <PressableHaptic onPress={invite} style={styles.pill}>
      <VectorIcon icon="android-share" color="white" width={24} />
      <PrimaryText type="body-bold" numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
        {translate('app_components:Inbox.invite.button')}
      </PrimaryText>
    </PressableHaptic>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    pill: {
      height: 48,
      width: '75%',
      maxWidth: 400,
      marginVertical: 12,
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 12,
      borderRadius: 24,
      backgroundColor: table['button-1-color'],
    },
    label: { color: 'white' },
  });
