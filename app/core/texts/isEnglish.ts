import { i18n } from './i18n';

/** Where English forms a text by a rule of its own. */
export const isEnglish = () => i18n.shown.startsWith('en');
