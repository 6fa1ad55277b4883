import type { Locale } from 'date-fns/locale';
import { de } from 'date-fns/locale/de';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';
import { nl } from 'date-fns/locale/nl';
import type { PhoneLanguage } from '@/translations/languages';
import { i18n } from '../texts/i18n';

const wordsOf: Record<PhoneLanguage, Locale> = { de, es, fr, nl };

/** Dates are in the language of the texts around them. */
export const dateLanguage = (): Locale => wordsOf[i18n.shown.slice(0, 2) as PhoneLanguage] ?? enUS;
