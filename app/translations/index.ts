import en from './en';
import enEU from './en-EU';
import type { TranslationTable } from './types';

/** The built-in texts, in the order in which the languages stand in for one another. */
export const tables = {
  en,
  'en-EU': enEU,
  'fr-FR': {},
  'nl-BE': {},
  'nl-NL': {},
  'es-ES': {},
  de: {},
} satisfies Record<string, TranslationTable>;

export type TranslationLanguage = keyof typeof tables;
