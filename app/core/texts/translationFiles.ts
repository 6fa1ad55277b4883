import { cloudFiles } from '@/platform/cloudFiles';
import type { CloudFile } from '@/platform/cloudFiles/types';
import { type TranslationLanguage, tables } from '@/translations';
import type { TranslationTree } from '@/translations/types';
import { i18n } from './i18n';

const folder = '/assets/translations/00000000-0000-4000-8000-000000000008/latest';
const builtInOnly = ['widgets', 'app_appOnboardingUpdates'];
export const translationNamespaces = Object.keys(tables.en).filter(
  (namespace) => !builtInOnly.includes(namespace),
);

async function download(file: CloudFile) {
  const response = await fetch(await file.downloadUrl());
  const tree: unknown = response.ok && (await response.json());
  if (typeof tree !== 'object' || tree === null || Array.isArray(tree))
    throw new Error('No translation file');
  return tree as TranslationTree;
}

async function loadLanguage(language: TranslationLanguage) {
  const { files } = await cloudFiles.ref(`${folder}/${language}`).list();

  async function loadRest(): Promise<void> {
    const file = files.shift();
    if (!file) return;
    const namespace = file.name.replace(/\.json$/, '');
    if (translationNamespaces.includes(namespace)) {
      await download(file).then(
        (tree) => i18n.addTexts(language, namespace, tree),
        (error) => console.warn('i18n loadResources ERROR 2', language, namespace, error),
      );
    }
    return loadRest();
  }

  // A few at a time: the open screen has requests of its own.
  await Promise.all([loadRest(), loadRest(), loadRest()]);
}

/**
 * Corrects the built-in texts from cloud storage, without a release. What cannot be had leaves them as they are.
 * The folders are listed first, because most of the 294 possible files do not exist.
 */
export async function loadTranslationFiles() {
  for (const language of i18n.searchOrder) {
    await loadLanguage(language).catch((error) =>
      console.warn('i18n loadResources ERROR 2', language, error),
    );
  }
}
