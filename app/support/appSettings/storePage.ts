import { showGeneralError } from '@/core/generalError';
import { platformName } from '@/platform/device';
import { systemLinks } from '@/platform/systemLinks';

/** Under which the app is published. */
export const appstoreUtils = { APPLE_APP_ID: '0000000000', GOOGLE_PACKAGE_NAME: 'test.fotella.app' };

const reviewPages = {
  ios: `https://apps.apple.com/app/id${appstoreUtils.APPLE_APP_ID}?action=write-review`,
  android: `https://play.google.com/store/apps/details?id=${appstoreUtils.GOOGLE_PACKAGE_NAME}`,
};

/**
 * The system's own rating sheet may stay away without a word, so a button leads to the store. Resolves with whether
 * it opened; the member is told when it did not.
 */
export async function openReviewPage(): Promise<boolean> {
  const url = reviewPages[platformName()];
  try {
    await systemLinks.open(url);
    return true;
  } catch (error) {
    console.warn('cannot open', url, error);
    showGeneralError();
    return false;
  }
}
