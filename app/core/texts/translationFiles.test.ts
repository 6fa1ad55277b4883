/*
 * Runs the loading of corrected texts against a test backend and counts requests through a spy on
 * `fetch`. Each start clears the corrections in memory first, so what a test reads next was kept
 * on the device or just downloaded. The tests share both stores and need their order: the second
 * expects the "Leave" of the first, the third the "Go" of the second.
 */
import { startBackend, type TestBackend } from '@/../backend/testing';
import { i18n } from './i18n';
import { loadTranslationFiles } from './translationFiles';

const folder = 'assets/translations/00000000-0000-4000-8000-000000000008/latest';
let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

const putTexts = (file: string, texts: object | string) =>
  backend.putFile(`${folder}/${file}.json`, typeof texts === 'string' ? texts : JSON.stringify(texts));

const signOut = () => i18n.t('app_menu:Menu.signOut.label');

/** How many requests a start of the app takes. */
async function start() {
  i18n.correct({});
  // A spy that is already there is returned with its calls and its mocked rejection, so counts add
  // up until `restoreAllMocks`.
  const requests = jest.spyOn(globalThis, 'fetch');
  await loadTranslationFiles();
  return requests.mock.calls.length;
}

test('corrected texts are loaded once, and are there without a connection', async () => {
  await start();
  expect(signOut()).toBe('Sign out');

  await putTexts('en/app_menu', { Menu: { signOut: { label: 'Leave' } } });
  expect(await start()).toBeGreaterThan(1);
  expect(signOut()).toBe('Leave');
  expect(i18n.t('app_menu:Menu.inbox.label')).toBe('Personal photo inbox');

  jest.restoreAllMocks();
  // The one request lists the folder: its version equals the kept one, so no file follows.
  expect(await start()).toBe(1);
  expect(signOut()).toBe('Leave');

  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(start()).rejects.toThrow();
  expect(signOut()).toBe('Leave');
});

test('a file that is no translation file changes nothing, and is asked for again', async () => {
  await putTexts('en/app_menu', 'Service unavailable');
  await start();
  expect(signOut()).toBe('Leave');
  await putTexts('en/app_menu', { Menu: { signOut: { label: 'Go' } } });
  await start();
  expect(signOut()).toBe('Go');
});

test('a language that is chosen later gets its corrections too', async () => {
  await putTexts('nl-NL/app_menu', { Menu: { signOut: { label: 'Tot ziens' } } });
  await start();
  expect(signOut()).toBe('Go');
  await i18n.changeLanguage('nl-NL');
  // The folder's version is unchanged; that nothing is kept for nl-NL yet is what makes this start
  // load.
  await start();
  expect(signOut()).toBe('Tot ziens');
  jest.restoreAllMocks();
  expect(await start()).toBe(1);
});
