/*
 * Draws a few random photos of a month for a preview, and leads the member to the system's
 * settings for the app. The two share no state; the rejection's `code` lets a caller tell refused
 * access from other failures.
 */
import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { shuffleArray } from '@/core/shuffleArray';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import { permissions } from '@/platform/permissions';
import { photoLibrary } from '@/platform/photoLibrary';
import type { LibraryPhoto } from '@/platform/photoLibrary/types';
import { systemLinks } from '@/platform/systemLinks';

const CONSIDERED = 50;

export type PreviewPhoto = Pick<LibraryPhoto, 'id' | 'uri' | 'width' | 'height'>;

/** Some photos of the date's month, in any order. Without leave to read them it rejects with a `code`. */
export async function getPhotosForMonthPreview(date: Date | number, count: number): Promise<PreviewPhoto[]> {
  // Limited access is enough: the preview then draws on whatever the library returns.
  const access = await permissions.checkMediaImages();
  if (access !== 'granted' && access !== 'limited') {
    throw Object.assign(new Error('The photo library is closed'), { code: 'E_PHOTO_LIBRARY_AUTH_DENIED' });
  }
  const { photos } = await photoLibrary.photos({
    takenFrom: startOfMonth(date).getTime(),
    takenUntil: startOfDay(endOfMonth(date)).getTime(),
  });
  // The cut to 50 comes before the filter, so the result can be shorter than `count`: if 45 of the
  // 50 are screenshots, 5 photos are left to choose from.
  const own = photos.slice(0, CONSIDERED).filter(({ isScreenshot }) => !isScreenshot);
  // Shuffling after the cut to `count` would only reorder the same first photos.
  return shuffleArray(own)
    .slice(0, count)
    .map(({ id, uri, width, height }) => ({ id, uri, width, height }));
}

/**
 * Handles its own failure, because neither the direct call nor the alert's button waits for the
 * promise.
 */
const open = () => {
  systemLinks.openSettings().catch((error) => console.warn('cannot open settings', error));
};

/** At once, or after a question. */
export function openAppSettings(direct = false): void {
  if (direct) {
    open();
    return;
  }
  dialogs.alert(
    translate('app_alerts:OpenAppSettings.title'),
    translate('app_alerts:OpenAppSettings.message'),
    [
      { text: translate('app_alerts:OpenAppSettings.openSettings'), onPress: open },
      { text: translate('app_alerts:OpenAppSettings.cancel'), style: 'cancel' },
    ],
  );
}
