/*
 * Asks before a photo book is deleted and leaves the deletion to the caller's `onConfirm`. Whether
 * the book belongs to a picture order decides which of two dialogs is shown.
 */
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import type { DialogButton } from '@/platform/dialogs/types';
import type { PhotoBook } from './photoBooks/types';

/**
 * With 'alert' the title is read from 'app_photobooks:DeletePhotoBook.alert.title', and the
 * message likewise.
 */
function ask(name: string, buttons: DialogButton[]): void {
  const text = (part: string) => translate(`app_photobooks:DeletePhotoBook.${name}.${part}`);
  dialogs.alert(text('title'), text('message'), buttons, { cancelable: true });
}

const label = (name: string) => translate(`app_photobooks:DeletePhotoBook.${name}`);

/** A book that a photo set has become stands for what the member has paid, and stays. */
export function confirmDeletion({ id, metadata }: PhotoBook, onConfirm: () => void): void {
  trackEvent('delete_photobook_alert', { editorId: id });
  if (metadata?.pictureOrderId) {
    const text = label('HasPictureOrderDiscount.alert.button.cancel');
    // Cancel is the sole button, so `onConfirm` cannot be reached from here.
    ask('HasPictureOrderDiscount.alert', [{ text, style: 'cancel' }]);
    return;
  }
  ask('alert', [
    {
      text: label('alert.button.delete'),
      style: 'destructive',
      // The event goes out before the callback, so it does not depend on how the deletion ends.
      onPress: () => {
        trackEvent('delete_photobook', { id });
        onConfirm();
      },
    },
    {
      text: label('alert.button.cancel'),
      style: 'cancel',
      onPress: () => trackEvent('delete_photobook_cancelled', { id }),
    },
  ]);
}
