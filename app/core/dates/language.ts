import type { Locale } from 'date-fns/locale';
import { de } from 'date-fns/locale/de';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';
import { nl } from 'date-fns/locale/nl';
import { userLanguageCodeSelector } from '@/account/user/slice';
import { currentStore } from '@/core/store/current';
import { platformName } from '@/platform/device';
import { locales } from '@/platform/locales';
import { getSupportedLanguageCodeOfDevice } from '../texts/deviceLanguage';

const languages = new Map<string | undefined, Locale>([
  ['de', de],
  ['es', es],
  ['fr', fr],
  ['nl', nl],
]);

/** On iOS dates follow the device, on Android the member's profile. Only a plain two-letter code counts. */
export function dateLanguage(): Locale {
  const ofDevice = platformName() === 'ios' ? locales.list()?.[0]?.languageCode : undefined;
  const code = ofDevice ?? userLanguageCodeSelector(currentStore().getState())?.toLowerCase();
  return languages.get(code) ?? enUS;
}

/** The language of the app's texts, for a date in the middle of one. */
export const textLanguage = (): Locale => languages.get(getSupportedLanguageCodeOfDevice()) ?? enUS;
