/** The app's contexts, for those who look them up by name. */
export { AppContext } from './appContext/AppContext';
export { TranslationContext } from './texts/TranslationContext';
