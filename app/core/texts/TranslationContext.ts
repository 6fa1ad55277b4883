/*
 * Gives React components a language, "en" where no provider stands above.
 */
import { createContext } from 'react';

export const TranslationContext = createContext({ language: 'en' });
