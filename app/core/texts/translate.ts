import { selectDebugTranslationKeys } from '@/core/app/slice';
import { currentStore } from '@/core/store/current';
import { buildConfig } from '@/platform/buildConfig';
import { i18n, type TextValues } from './i18n';

const showsKeys = () =>
  buildConfig.get('FOTELLA_VARIANT') === 'debug' && selectDebugTranslationKeys(currentStore().getState());

/** The text of a key in the current language, with its values filled in. */
export const translate = (key: string, values?: TextValues) => (showsKeys() ? key : i18n.t(key, values));

/** For a key that is made of what the backend says: it may know more than the app has words for. */
export const translateOr = (otherwise: string, key: string, values?: TextValues) =>
  i18n.exists(key) ? translate(key, values) : otherwise;
