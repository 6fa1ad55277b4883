import { locales } from '@/platform/locales';
import { languages, type PhoneLanguage } from '@/translations/languages';

interface WithProfile {
  profile?: { languageCode?: string; countryCode?: string };
}

interface LocaleSources {
  user?: WithProfile;
  i18n: { language?: string };
}

/** The language for the app's texts. The member's profile only decides on a device that names no language. */
export function getLocale({ user, i18n }: LocaleSources) {
  const device = locales.list()?.[0];
  if (device) return languages[device.languageCode as PhoneLanguage] ?? 'en-UK';
  return user ? getProfileLanguage(user) : (i18n.language ?? 'en-UK');
}

export const getLanguageLocale = getLocale;

/** The member's language with a region, as payment pages want it. */
export function getProfileLanguage({ profile }: WithProfile) {
  const language = profile?.languageCode ?? 'en';
  if (language === 'en') return 'en-GB';
  if (language === 'nl') return 'nl-NL';
  return `${language}-${profile?.countryCode}`;
}

/** The device's language as a new member's profile stores it. */
export function getSupportedLanguageCodeOfDevice() {
  const code = locales.list()?.[0]?.languageCode ?? 'en';
  return ['en', 'be', ...Object.keys(languages)].includes(code) ? code : 'en';
}
