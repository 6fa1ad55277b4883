import { startBackend, type TestBackend } from '@/../backend/testing';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { getMGMLink } from '@/shop/codes/operations';
import { getAppSettings } from './operations';
import {
  appSettingsInitialState,
  appSettingsReducer,
  defaultAlbumProductPackageSelector,
  selectMGMLink,
  selectStoryEngineSupported,
  setMemberLink,
  updateAppSettings,
} from './slice';

test('a loaded group replaces the old one whole, and the story engine is that of the build', () => {
  const settings = appSettingsReducer(
    appSettingsInitialState,
    updateAppSettings({ stories: { storySupportedVersion: 1 }, storyEngineVersion: { value: 9 } }),
  );
  const state = { ...store.getState(), appSettings: settings };
  expect(settings.links).toEqual({ 'review-ios': '', 'review-android': '' });
  expect(defaultAlbumProductPackageSelector(state)).toBe(9_999_999_999);
  expect(selectStoryEngineSupported(state)).toBe(false);
});

test.each([
  ['https://www.fotella.test/redeem?couponCode=X', 'https://www.fotella.test/redeem'],
  ['http://www.fotella.test/redeem', ''],
  ['?next=https://www.fotella.test', ''],
  ['', ''],
])('the member link from %j is %j', (address, link) => {
  expect(appSettingsReducer(appSettingsInitialState, setMemberLink(address)).memberLink).toBe(link);
});

describe('from the backend', () => {
  let backend: TestBackend;
  beforeAll(async () => {
    backend = await startBackend();
    await auth.signInAnonymously();
  });
  afterAll(() => backend.stop());

  test('the settings are loaded, and stay when they cannot be read', async () => {
    await store.dispatch(getAppSettings());
    const loaded = store.getState().appSettings;
    expect(loaded).toMatchObject({ general: { latestVersion: expect.any(String) }, storyEngineVersion: 1 });
    await backend.halt();
    await store.dispatch(getAppSettings());
    expect(store.getState().appSettings).toEqual(loaded);
    await backend.restart();
  });

  test('the link for friends is that of the member’s country', async () => {
    await store.dispatch(getMGMLink());
    expect(selectMGMLink(store.getState())).toBe(`${backend.url}/site/en/redeem`);
  });
});
