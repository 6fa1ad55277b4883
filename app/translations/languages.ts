/**
 * The languages besides English: how a phone names each, and which table it reads. Codes only, for the start reads this;
 * their texts and their dates are loaded by who needs them.
 */
export const languages = { de: 'de', es: 'es-ES', fr: 'fr-FR', nl: 'nl-NL' } as const;

export type PhoneLanguage = keyof typeof languages;
export type OwnTable = (typeof languages)[PhoneLanguage];
