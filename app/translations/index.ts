import en from './en';
import enEU from './en-EU';

/** Always there. Together they hold every text that is read, and stand in for what another language lacks. */
export const english = { en, 'en-EU': enEU };

export type English = keyof typeof english;
