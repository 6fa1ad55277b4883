import { platformName } from '@/platform/device';
import { systemLinks } from '@/platform/systemLinks';

/** Under which the app is published. */
const APPLE_APP_ID = '0000000000';
const GOOGLE_PACKAGE_NAME = 'test.fotella.app';

const reviewPages = {
  ios: `https://apps.apple.com/app/id${APPLE_APP_ID}?action=write-review`,
  android: `https://play.google.com/store/apps/details?id=${GOOGLE_PACKAGE_NAME}`,
};

/** The system's own rating sheet may stay away without a word, so a button leads to the store. */
export function openReviewPage(): void {
  const url = reviewPages[platformName()];
  systemLinks.open(url).catch((error) => console.warn('cannot open', url, error));
}
