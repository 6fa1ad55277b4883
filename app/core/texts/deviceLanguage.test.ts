/*
 * Checks which language follows from the device and which from the member's profile.
 */
import { getLocale, getProfileLanguage, getSupportedLanguageCodeOfDevice } from './deviceLanguage';

test.each([
  ['nl-BE', 'nl-NL', 'nl'],
  ['fr-CA', 'fr-FR', 'fr'],
  ['es-MX', 'es-ES', 'es'],
  ['de-AT', 'de', 'de'],
  ['en-US', 'en-UK', 'en'],
  ['it-IT', 'en-UK', 'en'],
])('a device that speaks %s gets the texts of %s and dates in %s', (device, locale, code) => {
  // Only the first language counts: "it-IT" has no texts and gives "en-UK", although Dutch comes
  // second.
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue([device, 'nl-NL']);
  const user = { profile: { languageCode: 'fr', countryCode: 'FR' } };
  // The device wins here; the profile alone would give "fr-FR", and i18n "es-ES".
  expect(getLocale({ user, i18n: { language: 'es-ES' } })).toBe(locale);
  expect(getSupportedLanguageCodeOfDevice()).toBe(code);
});

test.each([
  [{ languageCode: 'en', countryCode: 'NL' }, 'en-GB'],
  [{ languageCode: 'nl', countryCode: 'BE' }, 'nl-NL'],
  [{ languageCode: 'de', countryCode: 'BE' }, 'de-BE'],
  [undefined, 'en-GB'],
])('a profile of %p pays in %s', (profile, language) => {
  // English and Dutch have fixed regions, so a Belgian gets "nl-NL"; German takes the profile's
  // country, "de-BE".
  expect(getProfileLanguage({ profile })).toBe(language);
});
