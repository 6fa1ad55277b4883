import { clipboard } from '../clipboard';
import { dialogs } from '../dialogs';
import type { ShareSheet } from './types';

const isCancel = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

/** Most browsers on a computer have no such sheet. */
const offerCopy: ShareSheet['open'] = ({ title, message }) =>
  new Promise((resolve, reject) => {
    dialogs.alert(title, message, [
      { text: 'Copy', onPress: () => clipboard.copy(message).then(() => resolve('copy'), reject) },
      { text: 'OK', style: 'cancel', onPress: () => resolve(undefined) },
    ]);
  });

export const shareSheet: ShareSheet = {
  async open({ title, message }) {
    if (!('share' in navigator)) return offerCopy({ title, message });
    try {
      await navigator.share({ title, text: message });
      return 'unknown';
    } catch (error) {
      if (isCancel(error)) return undefined;
      throw error;
    }
  },
};
