/*
 * Opens the system's share sheet, through a native module when that is present and a separate mail
 * text is given, otherwise through React Native's `Share`.
 */
import { requireOptionalNativeModule } from 'expo';
import { Share } from 'react-native';
import type { SharedText, ShareSheet } from './types';

/** iPhones only. */
const native = requireOptionalNativeModule<{
  share(text: SharedText & { mailTitle: string; mailMessage: string }): Promise<string | null>;
}>('ShareTextModule');

export const shareSheet: ShareSheet = {
  open: async ({ title, message, mail }) => {
    if (native && mail) {
      const text = { title, message, mailTitle: mail.title, mailMessage: mail.message };
      // Null from the module becomes undefined, the sign for no choice in `ShareSheet`.
      return (await native.share(text)) ?? undefined;
    }
    const { action, activityType } = await Share.share(
      { title, message },
      { subject: title, dialogTitle: title },
    );
    // An empty or absent activity type becomes 'unknown'.
    return action === Share.dismissedAction ? undefined : activityType || 'unknown';
  },
};
