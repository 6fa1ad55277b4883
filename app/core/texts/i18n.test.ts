/*
 * Runs the i18n object against the built-in tables: how a key becomes a text, which language
 * answers, and when listeners are told. The object is shared by all tests, so its language, loaded
 * tables and corrections carry over from one to the next. Tests that need a table to fail or come
 * late replace its loader for a single call.
 */
import { otherTables } from '@/translations/otherTables';
import { i18n } from './i18n';

// Resets the chosen language only; corrections stay until the next call of correct.
beforeEach(() => i18n.changeLanguage('en-UK'));

test.each([
  ['a text', 'app_menu:Menu.signOut.label', {}, 'Sign out'],
  ['a text of the default namespace', 'cancel', {}, 'Cancel'],
  ['a list entry', 'app_servicedesk:CS.fastQuestion.3.label', {}, 'Uploading photos'],
  ['nothing at a list’s start', 'app_servicedesk:CS.fastQuestion.0.label', {}, 'CS.fastQuestion.0.label'],
  [
    'a value with blanks in its braces',
    'app_screens:Drafts.DraftItem.PhotoBook.inProgress',
    { pages: 24 },
    'In progress (24 pages)',
  ],
  [
    'a value without them',
    'app_servicedesk:OrderQuestionEmail.subject',
    { orderId: 'a1' },
    'Question About Order - a1',
  ],
  [
    'a value within a record',
    'web-app:Shop.product.success.body',
    { product: { title: 'Memory Box' } },
    'Thank you for purchasing the Memory Box.',
  ],
  [
    'a value that looks like a placeholder',
    'app_menu:ProfileSection.memberSince.label',
    { date: '{{ date }} %SITE% $&' },
    'member since {{ date }} %SITE% $&',
  ],
  ['one', 'app_common:day', { count: 1 }, 'day'],
  ['several', 'app_common:day', { count: 2 }, 'days'],
  ['a setting', 'links:help_link', {}, 'https://www.fotella.test/contact'],
  ['the path of a missing text', 'app_screens:AppSupport.nowhere', {}, 'AppSupport.nowhere'],
  ['the path of a group', 'app_menu:Menu', {}, 'Menu'],
  [
    'the middle of a key with two colons',
    'app_screens:app_screens:MomentSizeSelection.finishOrder.text',
    {},
    'app_screens',
  ],
  ['a missing key without a namespace', 'nowhere', {}, 'nowhere'],
  ['a key without a path', 'app_menu:', {}, 'app_menu:'],
])('gives %s', (_, key, values, text) => {
  // A key without text gives what stands between its first and second colon, or the whole key if
  // that is empty: "app_menu:" stays "app_menu:".
  expect(i18n.t(key, values)).toBe(text);
});

test('looks in the chosen language, then in English', async () => {
  i18n.correct({
    en: { app_common: { cancel: 'Cancel', onlyEnglish: 'Only here' } },
    'nl-NL': { app_common: { cancel: 'Annuleren' } },
    'fr-FR': { app_common: { onlyFrench: 'Rien qu’ici' } },
  });
  // Keys without a colon are looked up in app_common.
  const read = () => ['cancel', 'onlyEnglish', 'onlyFrench'].map((key) => i18n.t(key));

  expect(read()).toEqual(['Cancel', 'Only here', 'onlyFrench']);
  await i18n.changeLanguage('nl-NL');
  expect(read()).toEqual(['Annuleren', 'Only here', 'onlyFrench']);
  expect(i18n.exists('app_common:onlyEnglish')).toBe(true);
  // A group lies at this path, and only a string counts as a text.
  expect(i18n.exists('app_common:forgot_password.checkEmail')).toBe(false);
});

test('texts are English until the table of the language can be had', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // Fails once only, so that the second call of changeLanguage below gets the real table.
  jest.spyOn(otherTables, 'de').mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const redraw = jest.fn();
  const stop = i18n.on('change', redraw);

  await i18n.changeLanguage('de');
  expect([i18n.language, i18n.shown, i18n.wanted[0]]).toEqual(['de', 'en', 'de']);
  // English was shown already, so falling back to it changes nothing and tells nobody.
  expect(redraw).not.toHaveBeenCalled();
  await i18n.changeLanguage('de');
  expect(i18n.shown).toBe('de');
  expect(redraw).toHaveBeenCalledTimes(1);
  stop();
});

test('of two languages the last one counts, also when its table comes first', async () => {
  // Loaded past i18n, which therefore still has to ask for the French table itself.
  const french = await otherTables['fr-FR']();
  let arrive = () => {};
  const late = new Promise<typeof french>((resolve) => {
    arrive = () => resolve(french);
  });
  jest.spyOn(otherTables, 'fr-FR').mockReturnValueOnce(late);
  const first = i18n.changeLanguage('fr-FR');
  await i18n.changeLanguage('es-ES');
  arrive();
  // Waits until the late table has been handled: by then "es-ES" is the current language, so
  // French is stored but not shown.
  await first;
  expect(i18n.shown).toBe('es-ES');
});

test('finds what is a text in one language and a group in another', () => {
  // Where the path ends at a group, the search goes on in the next table, so both keys find their
  // text.
  expect(i18n.t('app_common:forgot_password')).toBe('forgot password?');
  expect(i18n.t('app_common:forgot_password.checkEmail.label')).toMatch(/^Check your email/);
});

test('a correction takes the place of single texts, and tells so', () => {
  const redraw = jest.fn();
  const stop = i18n.on('change', redraw);
  i18n.correct({
    en: { app_common: { Checkout: { alert: { provide_address: { title: 'Where to?' } } }, edit: null } },
  });
  stop();

  expect(i18n.t('app_common:Checkout.alert.provide_address.title')).toBe('Where to?');
  // Corrections are looked up path by path, so the text beside the corrected title stays.
  expect(i18n.t('app_common:Checkout.alert.provide_address.text')).toMatch(/^Please add/);
  expect(i18n.t('app_common:edit')).toBe('Edit');
  expect(redraw).toHaveBeenCalledTimes(1);
});
