import { Share } from 'react-native';
import type { ShareSheet } from './types';

export const shareSheet: ShareSheet = {
  open: async ({ title, message }) => {
    await Share.share({ title, message }, { subject: title, dialogTitle: title });
  },
};
