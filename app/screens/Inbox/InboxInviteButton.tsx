/*
 * Offers a button that shares the link to the inbox.
 */
import { View } from 'react-native';
import { ShareButton } from '@/components/buttons/ShareButton';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { shareInboxLink } from '@/media/photoSelector/inboxLink';

/**
 * The event counts presses: it is sent before sharing begins, whatever comes of it.
 */
const invite = () => {
  trackEvent('share_inbox_link');
  shareInboxLink();
};

export const InboxInviteButton = () => (
  <View style={{ marginVertical: 12 }}>
    <ShareButton onPress={invite}>{translate('app_components:Inbox.invite.button')}</ShareButton>
  </View>
);
