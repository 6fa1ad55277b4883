/*
 * Gathers the text helpers and one constant in a single object. The functions are the imported
 * ones themselves, so a call through `config` runs the same code.
 */
import {
  getLanguageLocale,
  getLocale,
  getProfileLanguage,
  getSupportedLanguageCodeOfDevice,
} from '../texts/deviceLanguage';
import { getMonthLabelForDate, months } from '../texts/monthNames';
import { getCountries } from '../texts/shopCountries';
import { getLinksfromLocize } from '../texts/webLinks';

export const config = {
  momentsconfig: { MINIMUM_MOMENTS: 10 },
  translations: {
    months,
    getMonthLabelForDate,
    getCountries,
    getLocale,
    getLanguageLocale,
    getProfileLanguage,
    getSupportedLanguageCodeOfDevice,
    getLinksfromLocize,
  },
};
