/*
 * Shares through the browser's own sheet where `navigator.share` exists, and otherwise shows a
 * dialog whose buttons settle the returned promise. The mail text matters only in the dialog,
 * where it adds a Mail button.
 */
import { clipboard } from '../clipboard';
import { dialogs } from '../dialogs';
import { mailComposer } from '../mailComposer';
import type { SharedText, ShareSheet } from './types';

const isCancel = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

/** Most browsers on a computer have no such sheet. */
const offerCopy: ShareSheet['open'] = ({ title, message, mail }) =>
  new Promise((resolve, reject) => {
    const write = ({ title: subject, message: body }: SharedText) =>
      mailComposer.compose({ to: '', subject, body }).then(() => resolve('mail'), reject);
    dialogs.alert(title, message, [
      ...(mail ? [{ text: 'Mail', onPress: () => write(mail) }] : []),
      { text: 'Copy', onPress: () => clipboard.copy(message).then(() => resolve('copy'), reject) },
      { text: 'OK', style: 'cancel', onPress: () => resolve(undefined) },
    ]);
  });

export const shareSheet: ShareSheet = {
  async open(text) {
    if (!('share' in navigator)) return offerCopy(text);
    const { title, message } = text;
    try {
      await navigator.share({ title, text: message });
      return 'unknown';
    } catch (error) {
      // Closing the browser's sheet rejects with AbortError. That counts as no choice, so it
      // becomes undefined, while other errors go on to the caller.
      if (isCancel(error)) return undefined;
      throw error;
    }
  },
};
