import type { Locale } from 'date-fns/locale';
import { de } from 'date-fns/locale/de';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';
import { nl } from 'date-fns/locale/nl';
import { i18n, type TranslationLanguage } from '../texts/i18n';

const languages: Partial<Record<TranslationLanguage, Locale>> = {
  de,
  'es-ES': es,
  'fr-FR': fr,
  'nl-BE': nl,
  'nl-NL': nl,
};

/** Dates are in the language of the texts around them. */
export const dateLanguage = (): Locale => languages[i18n.shown] ?? enUS;
