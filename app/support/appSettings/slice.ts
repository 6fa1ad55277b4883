import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import { buildConfig } from '@/platform/buildConfig';
import { platformName } from '@/platform/device';

/** What the makers can change without a release: a field for each group of settings, and some of the app's own. */
export interface AppSettings {
  storyEngineVersion: number;
  stories: { storySupportedVersion?: number; defaultAlbumProductPackage?: string };
  onboarding: unknown[];
  /** Where the app is reviewed. */
  links?: { 'review-ios'?: string; 'review-android'?: string };
  /** The page on which a friend redeems the member's code. */
  memberLink: string;
  /** For developers. */
  uploadFailureChance: number;
  general?: { latestVersion?: string };
  [group: string]: unknown;
}

export const updateAppSettings = createAction<Record<string, unknown>>(
  '@f-app/appSettings/UPDATE_APP_SETTINGS',
);
export const setMemberLink = createAction<string>('@f-app/appSettings/SET_MEMBER_LINK');
export const setUploadFailureChance = createAction<number>('@f-app/appSettings/SET_UPLOAD_FAILURE_CHANCE');

export const appSettingsInitialState: AppSettings = {
  storyEngineVersion: 1,
  stories: { storySupportedVersion: 1, defaultAlbumProductPackage: '0' },
  onboarding: [],
  links: { 'review-ios': '', 'review-android': '' },
  memberLink: '',
  uploadFailureChance: 0,
};

const builtStoryEngine = () => Number.parseInt(buildConfig.get('STORY_ENGINE_VERSION') || '0', 10);

/** Friends are sent over safe connections only. The local backend is on this machine. */
const isSafe = (page: string) => page.includes('https://') || page.startsWith('http://localhost:');

export const appSettingsReducer = createReducer(appSettingsInitialState, (builder) =>
  builder
    .addCase(updateAppSettings, (settings, { payload }) => ({
      ...settings,
      ...payload,
      storyEngineVersion: builtStoryEngine(),
    }))
    .addCase(setMemberLink, (settings, { payload }) => {
      const [page = ''] = payload.split('?');
      if (isSafe(page)) settings.memberLink = page;
    })
    .addCase(setUploadFailureChance, (settings, { payload }) => {
      settings.uploadFailureChance = payload;
    }),
);

/** No product has this number. */
const NO_PACKAGE = 9_999_999_999;

export const selectAppSettings = (state: RootState) => state.appSettings;
export const selectStoryEngineVersion = (state: RootState) => state.appSettings.storyEngineVersion;
export const selectStoriesAppSettings = (state: RootState) => state.appSettings.stories;
export const selectOnboardingAppSettings = (state: RootState) => state.appSettings.onboarding;
export const selectMGMLink = (state: RootState) => state.appSettings.memberLink;
export const selectLinksAppSettings = (state: RootState) => state.appSettings.links;
export const selectUploadFailureChanceAppSettings = (state: RootState) =>
  state.appSettings.uploadFailureChance;
export const selectLatestVersionAppSettings = (state: RootState) => state.appSettings.general?.latestVersion;
export const selectStoryEngineSupported = ({ appSettings }: RootState) =>
  appSettings.storyEngineVersion >= (appSettings.stories.storySupportedVersion ?? 0);
export const defaultAlbumProductPackageSelector = createSelector(
  [selectStoriesAppSettings],
  ({ defaultAlbumProductPackage }) =>
    defaultAlbumProductPackage === undefined ? NO_PACKAGE : Number.parseInt(defaultAlbumProductPackage, 10),
);
export const selectReviewLinkForPlatform = (state: RootState) =>
  selectLinksAppSettings(state)?.[`review-${platformName()}`] ?? '';
