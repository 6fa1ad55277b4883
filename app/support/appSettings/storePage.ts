import { openLink } from '@/core/device/openLink';
import { buildConfig } from '@/platform/buildConfig';
import { platformName } from '@/platform/device';

/** Under which the app is published. */
export const appstoreUtils = {
  APPLE_APP_ID: '0000000000',
  GOOGLE_PACKAGE_NAME: buildConfig.get('APP_ID') || 'test.fotella.app',
};

const pages = {
  ios: `https://apps.apple.com/app/id${appstoreUtils.APPLE_APP_ID}`,
  android: `https://play.google.com/store/apps/details?id=${appstoreUtils.GOOGLE_PACKAGE_NAME}`,
};

/** Where the app is updated. */
export const openStorePage = () => openLink(pages[platformName()]);

/**
 * The system's own rating sheet may stay away without a word, so a button leads to the store. Resolves with whether
 * it opened; the member is told when it did not.
 */
export const openReviewPage = () =>
  openLink(platformName() === 'ios' ? `${pages.ios}?action=write-review` : pages.android);
