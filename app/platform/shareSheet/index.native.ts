import { Share } from 'react-native';
import type { ShareSheet } from './types';

export const shareSheet: ShareSheet = {
  open: async ({ title, message }) => {
    const { action, activityType } = await Share.share(
      { title, message },
      { subject: title, dialogTitle: title },
    );
    return action === Share.dismissedAction ? undefined : activityType || 'unknown';
  },
};
