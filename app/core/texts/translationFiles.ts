import { cloudFiles } from '@/platform/cloudFiles';
import type { CloudFile, CloudFolder } from '@/platform/cloudFiles/types';
import { connectivity } from '@/platform/connectivity';
import { keyValueStore } from '@/platform/keyValueStore';
import { readSetting } from '@/platform/keyValueStore/readSetting';
import { english } from '@/translations';
import type { TranslationTable, TranslationTree } from '@/translations/types';
import { type Corrections, i18n } from './i18n';

const folder = '/assets/translations/00000000-0000-4000-8000-000000000008/latest';
const builtInOnly = ['widgets', 'app_appOnboardingUpdates'];
export const translationNamespaces = Object.keys(english.en).filter(
  (namespace) => !builtInOnly.includes(namespace),
);

const warn = (error: unknown) => console.warn('i18n loadResources ERROR 2', error);

interface Kept {
  /** For each language that was asked for, also where nothing corrects it. */
  texts: Corrections;
  /** Of the folder. Without it some file could not be had, and all are asked for again. */
  version?: string;
}

/** Kept on the device: the texts are there offline, and nothing unchanged is loaded again. */
const KEY = '@texts';

async function readKept(): Promise<Kept> {
  try {
    return { texts: {}, ...JSON.parse((await readSetting(KEY)) ?? '{}') };
  } catch (error) {
    warn(error);
    return { texts: {} };
  }
}

async function download(file: CloudFile): Promise<TranslationTree> {
  const response = await fetch(file.url);
  const tree: unknown = response.ok && (await response.json());
  if (typeof tree !== 'object' || tree === null || Array.isArray(tree))
    throw new Error('No translation file');
  return tree as TranslationTree;
}

/** One file after the other: the open screen has requests of its own. */
async function loadLanguage({ path }: CloudFolder, kept: TranslationTable = {}) {
  const table: TranslationTable = {};
  let isWhole = true;
  for (const file of (await cloudFiles.ref(path).list()).files) {
    const namespace = file.name.replace(/\.json$/, '');
    if (!translationNamespaces.includes(namespace)) continue;
    try {
      table[namespace] = await download(file);
    } catch (error) {
      warn(error);
      isWhole = false;
      table[namespace] = kept[namespace] ?? {};
    }
  }
  return { table, isWhole };
}

/**
 * Corrects the built-in texts from cloud storage, without a release: those of the member's language, and the English
 * ones that stand in for them. What cannot be had leaves them as they are.
 */
export async function loadTranslationFiles(): Promise<void> {
  const languages = i18n.wanted;
  const kept = await readKept();
  i18n.correct(kept.texts);
  const { folders, version } = await cloudFiles.ref(folder).list();
  if (version === kept.version && languages.every((language) => kept.texts[language])) return;

  const loaded = await Promise.all(
    languages.map(async (language) => {
      const ofLanguage = folders.find(({ name }) => name === language);
      if (!ofLanguage) return { language, table: {}, isWhole: true };
      return { language, ...(await loadLanguage(ofLanguage, kept.texts[language])) };
    }),
  );
  const texts: Corrections = Object.fromEntries(loaded.map(({ language, table }) => [language, table]));
  i18n.correct(texts);
  const isWhole = loaded.every((one) => one.isWhole);
  await keyValueStore.set(KEY, JSON.stringify({ texts, version: isWhole ? version : undefined }));
}

/** Now, each time that the connection changes, and in another language when the texts are. */
export function followTranslationFiles(): void {
  let loading = Promise.resolve();
  let language: string | undefined;
  const load = () => {
    language = i18n.wanted[0];
    loading = loading.then(loadTranslationFiles).catch(warn);
  };
  connectivity.subscribe(load);
  i18n.on('change', () => {
    if (language !== i18n.wanted[0]) load();
  });
}
