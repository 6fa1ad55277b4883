import values from './settings.json';

/**
 * What the texts leave open as %NAME%: addresses without a closing slash, numbers, and the names of partners.
 * These values lead nowhere. A deployment sets its own in the build configuration, under the same names.
 */
export const settings: Record<string, string> = values;
