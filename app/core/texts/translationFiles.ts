import { cloudFiles } from '@/platform/cloudFiles';
import type { CloudFile, CloudFolder } from '@/platform/cloudFiles/types';
import { connectivity } from '@/platform/connectivity';
import { keyValueStore } from '@/platform/keyValueStore';
import { readSetting } from '@/platform/keyValueStore/readSetting';
import { tables } from '@/translations';
import type { TranslationTable, TranslationTree } from '@/translations/types';
import { type Corrections, i18n } from './i18n';

const folder = '/assets/translations/00000000-0000-4000-8000-000000000008/latest';
const builtInOnly = ['widgets', 'app_appOnboardingUpdates'];
export const translationNamespaces = Object.keys(tables.en).filter(
  (namespace) => !builtInOnly.includes(namespace),
);

const warn = (error: unknown) => console.warn('i18n loadResources ERROR 2', error);

interface Kept {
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
async function loadAll(languages: CloudFolder[], kept: Kept): Promise<Kept> {
  const texts: Corrections = {};
  let isWhole = true;
  for (const { path, name: language } of languages) {
    const table: TranslationTable = {};
    texts[language] = table;
    for (const file of (await cloudFiles.ref(path).list()).files) {
      const namespace = file.name.replace(/\.json$/, '');
      if (!translationNamespaces.includes(namespace)) continue;
      try {
        table[namespace] = await download(file);
      } catch (error) {
        warn(error);
        isWhole = false;
        table[namespace] = kept.texts[language]?.[namespace] ?? {};
      }
    }
  }
  return { texts, version: isWhole ? kept.version : undefined };
}

/** Corrects the built-in texts from cloud storage, without a release. What cannot be had leaves them as they are. */
export async function loadTranslationFiles(): Promise<void> {
  const kept = await readKept();
  i18n.correct(kept.texts);
  const { folders, version } = await cloudFiles.ref(folder).list();
  if (version === kept.version) return;
  const loaded = await loadAll(folders, { ...kept, version });
  i18n.correct(loaded.texts);
  await keyValueStore.set(KEY, JSON.stringify(loaded));
}

/** Now, and each time that the connection changes. */
export function followTranslationFiles(): void {
  connectivity.subscribe(() => {
    loadTranslationFiles().catch(warn);
  });
}
