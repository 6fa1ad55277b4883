import { startBackend, type TestBackend } from '@/../backend/testing';
import { i18n } from './i18n';
import { loadTranslationFiles } from './translationFiles';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

const onlyInFile = 'app_menu:Menu.AppSupport.label';

test('an answer that is no translation file leaves the built-in texts', async () => {
  const request = globalThis.fetch;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address, options) =>
      String(address).includes('/content/')
        ? Response.json({ Menu: 'not found' }, { status: 404 })
        : request(address, options),
    );
  await loadTranslationFiles();

  expect(i18n.exists(onlyInFile)).toBe(false);
  expect(i18n.t('app_menu:Menu.signOut.label')).toBe('Sign out');
});

test('files add their texts to the built-in ones, wherever they can be had', async () => {
  await backend.fault({ path: 'app_alerts.json', status: 500 });
  await loadTranslationFiles();

  expect(i18n.t(onlyInFile)).toBe('App support');
  expect(i18n.t('app_menu:Menu.signOut.label')).toBe('Sign out');
  expect(i18n.exists('app_alerts:OpenAppSettings.title')).toBe(false);
});
