import { getLocales } from 'expo-localization';
import type { Locales } from './types';

export const locales: Locales = {
  list: () =>
    getLocales()?.map(({ languageCode, regionCode }) => ({
      languageCode: languageCode ?? '',
      countryCode: regionCode ?? '',
    })),
};
