import { dialogs } from '../dialogs';
import type { ShareSheet } from './types';

const isCancel = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

export const shareSheet: ShareSheet = {
  async open({ title, message }) {
    if ('share' in navigator) {
      await navigator.share({ title, text: message }).catch((error) => {
        if (!isCancel(error)) throw error;
      });
      return;
    }
    // Most browsers on a computer have no such sheet.
    dialogs.alert(title, message, [
      { text: 'Copy', onPress: () => navigator.clipboard.writeText(message).catch(console.error) },
      { text: 'OK', style: 'cancel' },
    ]);
  },
};
