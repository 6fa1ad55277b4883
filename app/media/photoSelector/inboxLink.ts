/*
 * Puts the user's share link into a translated message and opens the share sheet with it, with a
 * subject and text of its own for mail. Errors from there are reported and swallowed, so the
 * caller sees a normal end.
 */
import { getUserShareLink } from '@/core/backend/memberFiles';
import { translate } from '@/core/texts/translate';
import { shareSheet } from '@/platform/shareSheet';
import { monitoring } from '@/platform/watchers';

/** Lets the member ask others for photos, which arrive in the inbox. */
export async function shareInboxLink(): Promise<void> {
  // Outside the `try`: an error thrown here would reach the caller.
  const link = getUserShareLink();
  try {
    await shareSheet.open({
      title: translate('share-app:ShareActivity.default.title'),
      message: `${translate('share-app:ShareActivity.default.message')} ${link}`,
      mail: {
        title: translate('share-app:ShareActivity.email.title'),
        message: translate('share-app:ShareActivity.email.message', { link }),
      },
    });
  } catch (error) {
    monitoring.capture(error);
  }
}
