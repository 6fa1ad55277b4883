import { platformName } from '@/platform/device';
import { systemLinks } from '@/platform/systemLinks';

/** Under which the app is published. */
export const appstoreUtils = { APPLE_APP_ID: '0000000000', GOOGLE_PACKAGE_NAME: 'test.fotella.app' };

const reviewPages = {
  ios: `https://apps.apple.com/app/id${appstoreUtils.APPLE_APP_ID}?action=write-review`,
  android: `https://play.google.com/store/apps/details?id=${appstoreUtils.GOOGLE_PACKAGE_NAME}`,
};

/** The system's own rating sheet may stay away without a word, so a button leads to the store. */
export function openReviewPage(): void {
  const url = reviewPages[platformName()];
  systemLinks.open(url).catch((error) => console.warn('cannot open', url, error));
}
